import {
  DatePickerSelect,
  getPatterns,
  KeycodeInput,
  MPinBox,
  PickerSelect,
  QoxNumericKeyboard,
  QoxPinInput,
  SearchBar,
  Selector,
  TextInput,
  themes,
} from 'kestrova-native-ui';
import { Platform, View } from 'react-native';
import { Held } from '../parts/Held';
import { OnBar } from '../parts/OnBar';
import { inVariants, nothing, type Section } from '../parts/section';

const { palette } = themes.light;

const KEYPADS = ['clear', 'cancel', 'decimal'] as const;

export const forms: Section = {
  ...inVariants('TextInput', (variant, t) => (
    <Held start="">
      {(value, setValue) => (
        <TextInput
          variant={variant}
          aria-label={t('phone')}
          placeholder="0912 345 678"
          value={value}
          onChangeText={setValue}
        />
      )}
    </Held>
  )),
  'TextInput, with a rule': (t) => (
    <Held start="somebody@">
      {(value, setValue) => (
        <TextInput
          label={t('email')}
          keyboardType="email-address"
          pattern={getPatterns(t).email}
          value={value}
          onChangeText={setValue}
        />
      )}
    </Held>
  ),
  'SearchBar, default': (t) => (
    <OnBar>
      <SearchBar placeholder={t('yield:filter_placeholder')} />
    </OnBar>
  ),
  'SearchBar, desktopDefault': (t) => (
    <SearchBar variant="desktopDefault" placeholder={t('yield:filter_placeholder')} />
  ),
  Selector: (t) => (
    <View style={{ gap: 24 }}>
      <Selector
        label={t('form:bank_code')}
        placeholder={t('id_verification:select_country')}
        onToggleSelector={nothing}
      />
      <Selector
        label={t('form:bank_code')}
        value="997 晨星商業銀行"
        errorMessage={t('validation:bank_code_required').slice(1)}
        onToggleSelector={nothing}
      />
      <Selector
        disabled
        label={t('form:bank_branch_code')}
        placeholder={t('form:bank_branch_code')}
        onToggleSelector={nothing}
      />
    </View>
  ),
  PickerSelect: (t) => (
    <Held<'F' | 'M' | ''> start="">
      {(value, setValue) => (
        <View style={{ gap: 16 }}>
          {[false, true].map((disabled) => (
            <PickerSelect
              key={String(disabled)}
              disabled={disabled}
              items={[
                { label: t('id_verification:female'), value: 'F' },
                { label: t('id_verification:male'), value: 'M' },
              ]}
              value={value}
              placeholder={t('id_verification:gender')}
              errorMessage={value ? undefined : t('validation:gender_required').slice(1)}
              onValueChanged={setValue}
            />
          ))}
        </View>
      )}
    </Held>
  ),
  DatePickerSelect: (t) => (
    <DatePickerSelect
      showROCYear
      startYear={2005}
      defaultYear={113}
      yearPlaceholder={t('id_verification:mark_date.year')}
      monthPlaceholder={t('id_verification:mark_date.month')}
      dayPlaceholder={t('id_verification:mark_date.day')}
      onChange={nothing}
    />
  ),
  ...Object.fromEntries(
    KEYPADS.map((inputType) => [
      `QoxNumericKeyboard, ${inputType}`,
      () => (
        <View style={{ height: 240 }}>
          <QoxNumericKeyboard
            inputType={inputType}
            textColor={palette.highlightedTextColor}
            onTextInput={nothing}
          />
        </View>
      ),
    ]),
  ),
  'QoxPinInput, hidden and shown': () => (
    <View style={{ gap: 24, width: 160, alignSelf: 'center' }}>
      {[true, false].map((isSecure) => (
        <QoxPinInput
          key={String(isSecure)}
          value="12"
          length={4}
          fontSize={22}
          filledColor={palette.primaryColor}
          unfilledColor={palette.borderColor}
          secureTextEntry={isSecure}
        />
      ))}
    </View>
  ),
  KeycodeInput: (t) => (
    <Held start="AB">
      {(value, setValue) => (
        <KeycodeInput
          aria-label={t('two_factor:nav_title')}
          autoFocus={false}
          value={value}
          onChange={setValue}
          style={{ alignSelf: 'center' }}
        />
      )}
    </Held>
  ),
  // Browsers have no lock.
  ...(Platform.OS !== 'web' && {
    MPinBox: () => (
      <View style={{ height: 600 }}>
        <MPinBox showFakeNavBar onComplete={nothing} />
      </View>
    ),
  }),
};
