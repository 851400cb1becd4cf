import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** A view as it stands, in a file of its own. */
export const snapshot = (view: RefObject<ViewInstance | null>) =>
  captureRef(view, { result: 'tmpfile', quality: 1, format: 'jpg' });
