import { formatTime, QoxList, QoxListItem, Text } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { SUSPENDED, useAddresses } from './operations';

/** Every address that the member has had on a network. All of them still work. */
export function AddressListScreen({ route }: ScreenProps<'AddressList'>) {
  const { currency, code } = route.params;
  const t = useTranslate();
  const query = useAddresses('AddressListScreen', { currency });
  return (
    <Screen
      kind="list"
      header={{ title: t('asset:address_list', { currency: code.toUpperCase() }) }}
    >
      <Loaded query={query}>
        {(addresses) => (
          <QoxList
            data={addresses.filter(
              ({ address, currencyVersion }) => address !== SUSPENDED && currencyVersion === code,
            )}
            keyExtractor={({ address }) => address ?? ''}
            renderItem={({ item }) => (
              <QoxListItem
                accessoryType="disclosureIndicator"
                style={styles.row}
                onPress={() =>
                  NavigationService.navigate('ReceiveDetail', { currency, code, deposit: item })
                }
              >
                <Text tone="strong">{item.address}</Text>
                <Text size="small" numberOfLines={1}>
                  {[item.createdAt && formatTime(Number(item.createdAt), 'MM/DD/YYYY'), item.label]
                    .filter(Boolean)
                    .join(' • ')}
                </Text>
              </QoxListItem>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 64, paddingVertical: 8 } });
