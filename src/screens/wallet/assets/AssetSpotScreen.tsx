import {
  LoadingDesktopListItem,
  LoadingListItem,
  QoxList,
  ResponsiveView,
  useResponsive,
} from 'kestrova-native-ui';
import { useProfile } from '@/api/profile';
import { useFiatCurrency } from '@/api/records/currencies';
import { useRecord } from '@/api/records/records';
import { Loaded } from '@/widgets/page/Loaded';
import { StakeCard } from '@/widgets/staking/StakeCard';
import { BalanceRow } from './parts/BalanceRow';
import { SpotHeader } from './parts/SpotHeader';
import { useSharedPortfolio } from './portfolio';
import { visibleRows } from './rules';
import { useFreshBalances } from './useFreshBalances';

/** Every currency that the member holds. */
export function AssetSpotScreen() {
  const portfolio = useSharedPortfolio();
  const fiat = useFiatCurrency();
  const { isDesktop } = useResponsive();
  const { hideMicroAssets } = useRecord('preference');
  const profile = useProfile();
  useFreshBalances(portfolio.refetch);
  return (
    <Loaded query={portfolio} placeholder={<Placeholder />}>
      {({ listData }) => (
        <QoxList
          bounces={false}
          data={visibleRows(listData, { hidesMicro: hideMicroAssets, fiat })}
          keyExtractor={({ currency }) => currency}
          ListHeaderComponent={<SpotHeader member={profile.data?.user} />}
          renderItem={({ item }) => (
            <>
              <BalanceRow held={item} fiat={fiat} profile={profile} />
              {isDesktop && item.currency === 'QOX' && <StakeCard />}
            </>
          )}
        />
      )}
    </Loaded>
  );
}

function Placeholder() {
  const Item = useResponsive().isDesktop ? LoadingDesktopListItem : LoadingListItem;
  return (
    <ResponsiveView>
      {Array.from({ length: 8 }, (_, index) => (
        <Item key={index} />
      ))}
    </ResponsiveView>
  );
}
