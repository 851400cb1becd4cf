import { QoxButton, TextInput } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProfile, type User } from '@/api/profile';
import { CARRIER_TYPE, DISPLAYED_CARRIER_TYPE } from '@/api/profile/choices';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { EINVOICE_PLATFORM } from '@/services/settings';
import { OptionList } from '@/widgets/form/OptionList';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { RichText } from '@/widgets/links/RichText';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { updateInvoice } from './operations';

type Carrier = (typeof DISPLAYED_CARRIER_TYPE)[number];

/** Where the member's e-invoices go. */
export const InvoiceSettingScreen = () => (
  <Screen kind="list">
    <Loaded query={useProfile({ needs: ['invoice'] })}>
      {({ user }) => <InvoiceForm {...user.invoice} />}
    </Loaded>
  </Screen>
);

const KINDS = {
  PHONE_BARCODE: 'phoneBarcode',
  EMPLOYER_ID: 'employerId',
  NPO_CODE: 'npoCode',
} as const;

function InvoiceForm({ carrierType, ...stored }: User<'invoice'>['invoice']) {
  const t = useTranslate();
  const [carrier, setCarrier] = useState(
    DISPLAYED_CARRIER_TYPE.find((each) => each === carrierType),
  );
  const [isRefused, setIsRefused] = useState(false);
  const { values, errors, field } = useForm<Carrier>(KINDS, {
    PHONE_BARCODE: stored.phoneBarcode,
    EMPLOYER_ID: stored.employerId,
    NPO_CODE: stored.npoCode,
  });

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!carrier) return;
    const isWrong = errors[carrier] !== undefined;
    setIsRefused(isWrong);
    if (isWrong) return;
    const invoiceInput = { carrierType: carrier, value: values[carrier].toUpperCase() };
    if (await blocking(updateInvoice('', { invoiceInput }))) NavigationService.back();
  });

  return (
    <OptionList
      title={t('preference:invoice.choose_carrier_type')}
      options={DISPLAYED_CARRIER_TYPE.map((value) => ({
        value,
        label: t(`preference:invoice.${CARRIER_TYPE[value]}`),
      }))}
      chosen={carrier}
      onChoose={(next) => {
        setCarrier(next);
        setIsRefused(false);
      }}
      footer={
        <View style={styles.form}>
          {carrier && (
            <>
              <TextInput
                key={carrier}
                {...field(carrier)}
                onChangeText={(text) => {
                  field(carrier).onChangeText(text);
                  setIsRefused(false);
                }}
                label={t(`preference:invoice.enter_${CARRIER_TYPE[carrier]}`)}
                placeholder={t(`preference:invoice.sample_${CARRIER_TYPE[carrier]}`)}
                errorMessage={isRefused ? errors[carrier]?.[0] : undefined}
                autoCapitalize="characters"
                autoCorrect={false}
              />
              <CarrierHelp carrier={carrier} />
            </>
          )}
          <QoxButton
            title={t('save')}
            disabled={!carrier || !values[carrier] || isSubmitting}
            onPress={() => void submit()}
          />
        </View>
      }
    />
  );
}

/** The pages of the government's platform that give codes out, or look them up. */
const HELP = {
  PHONE_BARCODE: {
    textKey: 'preference:invoice.einvoice_platform',
    url: `${EINVOICE_PLATFORM}/APCONSUMER/BTC501W/`,
  },
  NPO_CODE: {
    textKey: 'preference:invoice.find_charity',
    url: `${EINVOICE_PLATFORM}/APCONSUMER/BTC603W`,
  },
  EMPLOYER_ID: undefined,
} as const;

function CarrierHelp({ carrier }: { carrier: Carrier }) {
  const help = HELP[carrier];
  if (!help) return null;
  return (
    <RichText
      size="small"
      textKey={help.textKey}
      components={{ 0: <ExternalLink href={help.url} /> }}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16, padding: 16, paddingTop: 32 } });
