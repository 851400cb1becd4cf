import {
  ActionButtonGroup,
  Alert,
  LoadingSpinner,
  MComboRow,
  PickerSelect,
  QoxButton,
  QoxListItem,
  Selector,
  Sheet,
  showSnackBar,
  Text,
  TextInput,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import type { Translate } from '@/services/i18n';
import { Held } from '../parts/Held';
import { nothing, type Section } from '../parts/section';

const WORK_MS = 1000;

const work = () => new Promise((resolve) => setTimeout(resolve, WORK_MS));

const sentence = (t: Translate) => t('kyc_security_reminder:check_description1');

const paragraph = (t: Translate) => t('order:discard_confirmation.message.ATM');

const ADDRESS = '0x52908400098527886E0F7030069857D2E4169EE7';

/** One thing after the other, as screens do it. The keyboard's place has to come back at the end of each. */
const CHAINS: Record<string, (t: Translate) => unknown> = {
  'a question after a question': async (t) => {
    if (!(await Alert.ask(t('order:discard_confirmation.title'), paragraph(t)))) return;
    await Alert.ask(t('signOut_confirmation'), '', { yes: t('signOut'), isDestructive: true });
  },
  'a message after the spinner': async (t) => {
    LoadingSpinner.show();
    await work().finally(LoadingSpinner.hide);
    Alert.alert(t('error:please_retry'), paragraph(t));
  },
  'a long error after the spinner': async (t) => {
    LoadingSpinner.show();
    await work().finally(LoadingSpinner.hide);
    showSnackBar(paragraph(t), { status: 'error' });
  },
  'a question with long answers': (t) =>
    Alert.ask(t('order:pending_order_exist_alert_title'), sentence(t), {
      yes: t('order:pending_order_exist_view_order'),
      no: t('order:report_order_issue'),
    }),
  'three long answers': (t) =>
    Alert.confirm('', paragraph(t).repeat(3), {
      positive: { text: sentence(t), style: 'destructive' },
      neutral: { text: t('order:report_order_issue') },
    }),
};

/** What screens make of the parts: long texts, and one thing after the other. */
export const long: Section = {
  ...Object.fromEntries(
    Object.entries(CHAINS).map(([name, run]): [string, Section[string]] => [
      name,
      (t) => <QoxButton noUpperCase title={name} onPress={() => void run(t)} />,
    ]),
  ),
  'a button that is disabled while it works': (t) => (
    <Held start={false}>
      {(isBusy, setIsBusy) => (
        <QoxButton
          title={t('submit')}
          disabled={isBusy}
          onPress={() => {
            setIsBusy(true);
            void work().then(() => setIsBusy(false));
          }}
        />
      )}
    </Held>
  ),
  'a tall sheet': (t) => (
    <Held start={false}>
      {(isOpen, setIsOpen) => (
        <>
          <QoxButton noUpperCase title="a tall sheet" onPress={() => setIsOpen(true)} />
          <Sheet isOpen={isOpen} onClose={() => setIsOpen(false)} title={sentence(t)}>
            <View style={{ gap: 24, padding: 24 }}>
              <Text>{paragraph(t).repeat(6)}</Text>
              <TextInput label={t('form:password')} secureTextEntry />
              <QoxButton title={t('agree')} onPress={() => Alert.alert('', sentence(t))} />
            </View>
          </Sheet>
        </>
      )}
    </Held>
  ),
  buttons: (t) => (
    <View style={{ gap: 16 }}>
      <QoxButton title={sentence(t)} onPress={nothing} />
      <ActionButtonGroup
        left={t('order:report_order_issue')}
        right={sentence(t)}
        handleSelectLeft={nothing}
        handleSelectRight={nothing}
      />
    </View>
  ),
  QoxListItem: (t) => (
    <View>
      <QoxListItem text={t('form:account_number')} value={ADDRESS} onPress={nothing} />
      <QoxListItem text={sentence(t)} value={sentence(t)} accessoryType="checkmark" />
      <QoxListItem text={sentence(t)} detailText={sentence(t)} value onValueChange={nothing} />
    </View>
  ),
  MComboRow: (t) => (
    <View>
      <MComboRow label={t('form:account_number')} value={ADDRESS} accessoryType="copy" />
      <MComboRow label={sentence(t)} value="1,500,000 TWD" tip={sentence(t)} />
      <MComboRow label={sentence(t)} value={sentence(t)} onLabelPress={nothing} />
    </View>
  ),
  fields: (t) => (
    <View style={{ gap: 24 }}>
      <TextInput label={sentence(t)} value={ADDRESS} errorMessage={sentence(t)} />
      <Selector
        label={sentence(t)}
        value={sentence(t)}
        errorMessage={sentence(t)}
        onToggleSelector={nothing}
      />
      <PickerSelect
        label={sentence(t)}
        placeholder={sentence(t)}
        items={[{ label: sentence(t), value: 1 }]}
        errorMessage={sentence(t)}
        onValueChanged={nothing}
      />
    </View>
  ),
  'an amount at the end of a line': (t) => (
    <View style={{ gap: 8 }}>
      {[160, 180, 200].map((width) => (
        <Text key={width} style={{ width }}>{`${t('trade:amount_payable')}: 1,500,000 TWD`}</Text>
      ))}
    </View>
  ),
};
