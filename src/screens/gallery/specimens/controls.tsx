import {
  ActionButtonGroup,
  Button,
  Card,
  Checkbox,
  CopyableLink,
  HighlightText,
  Image,
  Label,
  Line,
  QoxButton,
  QoxSegmentedControl,
  Receipt,
  Separator,
  showSnackBar,
  Size,
  TabPills,
  Text,
  themes,
  TitledTabBar,
  Triangle,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import type { Translate } from '@/services/i18n';
import icon from '@/assets/images/icon.png';
import picture from '@/assets/images/splash.png';
import { Held } from '../parts/Held';
import { inVariants, nothing, type Section } from '../parts/section';

const { palette } = themes.light;

const RANGES = ['1D', '1W', '1M', '3M', '1Y', 'ALL'].map((label) => ({ label, value: label }));

const ADDRESS = '0x52908400098527886E0F7030069857D2E4169EE7';

const copied = (t: Translate) => () => showSnackBar(t('copied'));

export const controls: Section = {
  QoxButton: (t) => <QoxButton title={t('confirm')} onPress={nothing} />,
  'QoxButton, disabled': (t) => <QoxButton title={t('confirm')} disabled />,
  'QoxButton, outlined': (t) => (
    <QoxButton outlined noUpperCase title={t('signUp')} onPress={nothing} />
  ),
  'QoxButton, with a picture': (t) => (
    <QoxButton title={t('select_photo')} image={picture} onPress={nothing} />
  ),
  ActionButtonGroup: (t) => (
    <ActionButtonGroup
      left={t('trade:buy')}
      right={t('trade:sell')}
      handleSelectLeft={nothing}
      handleSelectRight={nothing}
      disableRight
    />
  ),
  ...inVariants('Button', (variant, t) => (
    <Button variant={variant} title={t('submit')} onPress={nothing} />
  )),
  'Button, by size': (t) => (
    <View style={{ gap: 8 }}>
      {Object.values(Size).map((size) => (
        <Button key={size} size={size} title={t('next')} onPress={nothing} />
      ))}
    </View>
  ),
  ...inVariants('Checkbox', (variant, t) => (
    <Held start={variant !== 'default'}>
      {(value, setValue) => (
        <Checkbox
          variant={variant}
          value={value}
          onSelect={setValue}
          label={t('kyc_security_reminder:check_description1')}
        />
      )}
    </Held>
  )),
  QoxSegmentedControl: () => (
    <Held start="1D">
      {(value, setValue) => (
        <QoxSegmentedControl items={RANGES} value={value} onSelect={setValue} />
      )}
    </Held>
  ),
  TabPills: (t) => (
    <Held start="history:orders_tabs.token">
      {(value, setValue) => (
        <TabPills
          items={(['history:orders_tabs.token', 'history:orders_tabs.nft'] as const).map((key) => ({
            label: t(key),
            value: key,
          }))}
          value={value}
          onSelect={setValue}
        />
      )}
    </Held>
  ),
  TitledTabBar: (t) => (
    <Held start="asset:spot">
      {(value, setValue) => (
        <TitledTabBar
          items={(['asset:spot', 'tabs:yield', 'asset:nfts'] as const).map((key) => ({
            label: t(key),
            value: key,
          }))}
          value={value}
          onSelect={setValue}
          style={{ width: 'auto' }}
        />
      )}
    </Held>
  ),
  ...inVariants('HighlightText', (variant, t) => (
    <HighlightText variant={variant} words={['bit', '比特']}>
      {t('currency:BTC')}
    </HighlightText>
  )),
  ...inVariants('CopyableLink', (variant, t) => (
    <CopyableLink variant={variant} onCopy={copied(t)}>
      9506 1234 5678
    </CopyableLink>
  )),
  'CopyableLink, with an address': (t) => (
    <CopyableLink url="https://example.com" onCopy={copied(t)}>
      {ADDRESS}
    </CopyableLink>
  ),
  Image: () => <Image source={icon} width={48} height={48} />,
  ...inVariants('Separator', (variant) => <Separator variant={variant} />),
  'Card, Receipt, Line': (t) => (
    <View style={{ gap: 16 }}>
      <Card backgroundColor="white">
        <Text style={{ padding: 16 }}>{t('price')}</Text>
      </Card>
      <Receipt backgroundColor="white">
        <Text style={{ padding: 16 }}>{t('time')}</Text>
      </Receipt>
      <View style={{ flexDirection: 'row' }}>
        <Line color={palette.textColor} />
      </View>
    </View>
  ),
  'Label, Triangle': (t) => (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 16 }}>
      <Label color={palette.buyColor}>{t('trade:buy')}</Label>
      <Label color={palette.sellColor}>{t('trade:sell')}</Label>
      <Triangle direction="down" width={8} height={6} color={palette.textColor} />
      <Triangle width={20} height={16} color="#637dea" />
    </View>
  ),
};
