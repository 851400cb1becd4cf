export { Alert } from './Alert';
export {
  hideDialog,
  showAlertDialog,
  showConfirmDialog,
  type ConfirmActions,
  type DialogAction,
} from './Dialog';
export { LoadingSpinner, MLoadingSpinner } from './LoadingSpinner';
export { Overlays } from './Overlays';
export { Sheet } from './Sheet';
export { hideSnackBar, showSnackBar, type SnackBarOptions } from './SnackBar';
