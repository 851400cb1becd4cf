export { Alert } from './Alert';
export { announce } from './announce';
export {
  hideDialog,
  showAlertDialog,
  showConfirmDialog,
  type ConfirmActions,
  type DialogAction,
} from './Dialog';
export { IsCovered } from './IsCovered';
export { LoadingSpinner, MLoadingSpinner } from './LoadingSpinner';
export { Overlays } from './Overlays';
export { declineQuestions, openQuestion } from './questions';
export { Sheet } from './Sheet';
export { hideSnackBar, showSnackBar, type SnackBarOptions } from './SnackBar';
