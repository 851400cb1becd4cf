import { MDialog } from './Dialog';
import { SharedLoadingSpinner } from './LoadingSpinner';
import { SheetHost } from './SheetHost';
import { MSnackBar } from './SnackBar';

/** What any code can bring up over the screens, the uppermost last. Stands once in the app, after the navigator. */
export const Overlays = () => (
  <>
    <SheetHost />
    <MSnackBar />
    <SharedLoadingSpinner />
    <MDialog />
  </>
);
