import { Separator as Themed } from 'kestrova-native-ui';

/** A hairline without any room around it. */
export const Separator = () => <Themed variant="plain" />;
