import { Button, Sheet, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { Separator } from '@/widgets/page/Separator';
import { RHYTHMS, WEEKDAYS } from '../texts';

/** Both days are kept, whichever of them counts. */
export type Frequency = {
  type: (typeof RHYTHMS)[number];
  weekday: (typeof WEEKDAYS)[number];
  day: number;
};

const DAYS = Array.from({ length: 28 }, (_, index) => index + 1);

type FrequencySheetProps = {
  isOpen: boolean;
  onClose: () => void;
  frequency: Frequency;
  onChange: (change: Partial<Frequency>) => void;
};

/** How often a plan buys, and then on which day. Whatever is pressed counts at once. */
export function FrequencySheet({ isOpen, onClose, frequency, onChange }: FrequencySheetProps) {
  const t = useTranslate();
  const [isChoosingDay, setIsChoosingDay] = useState(false);
  const { type, weekday } = frequency;

  function close() {
    setIsChoosingDay(false);
    onClose();
  }
  function chooseType(chosen: Frequency['type']) {
    onChange({ type: chosen });
    if (chosen === 'daily') close();
    else setIsChoosingDay(true);
  }

  return (
    <Sheet isOpen={isOpen} onClose={close} title={t('recurring_requests:create.edit_frequency')}>
      {!isChoosingDay ? (
        RHYTHMS.map((rhythm) => (
          <Choice
            key={rhythm}
            label={t(`recurring_requests:create.${rhythm}`)}
            isChosen={rhythm === type}
            onPress={() => chooseType(rhythm)}
          />
        ))
      ) : (
        <>
          {type === 'weekly' ? (
            WEEKDAYS.map((name) => (
              <Choice
                key={name}
                label={t(name)}
                isChosen={name === weekday}
                onPress={() => onChange({ weekday: name })}
              />
            ))
          ) : (
            <MonthDays chosen={frequency.day} onChoose={(day) => onChange({ day })} />
          )}
          <View style={styles.foot}>
            <Button variant="link" title={t('back')} onPress={() => setIsChoosingDay(false)} />
            <Button title={t('recurring_requests:done')} onPress={close} />
          </View>
        </>
      )}
    </Sheet>
  );
}

type ChoiceProps = { label: string; isChosen: boolean; onPress: () => void };

function Choice({ label, isChosen, onPress }: ChoiceProps) {
  const { palette } = useTheme();
  return (
    <>
      <Separator />
      <Pressable role="radio" aria-checked={isChosen} style={styles.choice} onPress={onPress}>
        <Text tone="strong">{label}</Text>
        {isChosen && <SvgIcon name="ion-ios-checkmark" size={28} color={palette.primaryColor} />}
      </Pressable>
    </>
  );
}

type MonthDaysProps = { chosen: number; onChoose: (day: number) => void };

/** The days that every month has. */
function MonthDays({ chosen, onChoose }: MonthDaysProps) {
  const { palette } = useTheme();
  return (
    <View style={styles.month}>
      {DAYS.map((day) => (
        <Pressable
          key={day}
          role="radio"
          aria-checked={day === chosen}
          style={styles.day}
          onPress={() => onChoose(day)}
        >
          <View
            style={[
              styles.circle,
              { borderColor: day === chosen ? palette.primaryColor : 'transparent' },
            ]}
          >
            <Text tone={day === chosen ? 'accent' : 'strong'}>{day}</Text>
          </View>
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: 20,
    outlineOffset: -2,
  },
  month: { flexDirection: 'row', flexWrap: 'wrap', padding: 12 },
  day: { width: `${100 / 7}%`, alignItems: 'center', paddingVertical: 4 },
  circle: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 20,
  },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
});
