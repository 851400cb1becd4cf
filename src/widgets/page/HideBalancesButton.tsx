import { IconButton } from 'kestrova-native-ui';
import type { ColorValue } from 'react-native';
import { updateRecord, useRecord } from '@/api/records/records';

/** The eye beside a balance: hides every amount that the member owns, wherever it stands, and shows them again. */
export function HideBalancesButton({ label, color }: { label: string; color: ColorValue }) {
  const { hideAssets } = useRecord('preference');
  return (
    <IconButton
      role="switch"
      aria-checked={!hideAssets}
      aria-label={label}
      name={hideAssets ? 'icon-hidepw' : 'icon-showpw'}
      size={20}
      color={color}
      onPress={() => updateRecord('preference', { hideAssets: !hideAssets })}
    />
  );
}
