import { ProtocolIcon, QoxList } from 'kestrova-native-ui';
import { PROTOCOLS } from '@/api/currency/protocols';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { ChoiceRow } from './parts/ChoiceRow';

/** Chooses a chain. */
export function ProtocolSelectionScreen({ route }: ScreenProps<'ProtocolSelectionModal'>) {
  return (
    <Screen kind="list">
      <QoxList
        data={PROTOCOLS}
        keyExtractor={({ key }) => key}
        renderItem={({ item: { key, name, network } }) => (
          <ChoiceRow
            picture={<ProtocolIcon name={key} size="XS" />}
            name={name}
            onChosen={() => route.params.onCompleted(network)}
          />
        )}
      />
    </Screen>
  );
}
