import type { ReactElement } from 'react';
import { HeaderIcon, HighlightText, QoxList, QoxListItem, Text } from 'kestrova-native-ui';
import { NavigationService } from '@/services/navigation';
import { NothingFound } from '@/widgets/page/NothingFound';
import { Screen } from '@/widgets/page/Screen';

export type Choice = {
  /** What the choice stands for. */
  value: string;
  label: string;
  /** Stands at the right. */
  note?: string;
  emoji?: string;
};

type ChoiceListProps = {
  title: string;
  searchPlaceholder: string;
  choices: readonly Choice[];
  find: (text: string) => readonly Choice[];
  onChoose: (value: string) => void;
  /** Stands in place of the choices while there are none. */
  empty?: ReactElement;
};

/** A long list to choose from, with a search above it. */
export function ChoiceList({
  title,
  searchPlaceholder,
  choices,
  find,
  onChoose,
  empty,
}: ChoiceListProps) {
  const openSearch = () =>
    NavigationService.navigate('Search', {
      searchPlaceholder,
      renderSearchResult: (text) => (
        <Choices
          choices={find(text)}
          text={text}
          onChoose={onChoose}
          empty={text ? <NothingFound /> : undefined}
        />
      ),
      onChangeSearchText: () => {},
    });
  return (
    <Screen
      kind="list"
      header={{
        title,
        headerRight: () => (
          <HeaderIcon name="icon-search" aria-label={searchPlaceholder} onPress={openSearch} />
        ),
      }}
    >
      <Choices choices={choices} onChoose={onChoose} empty={empty} />
    </Screen>
  );
}

type ChoicesProps = Pick<ChoiceListProps, 'choices' | 'onChoose' | 'empty'> & { text?: string };

const Choices = ({ choices, text = '', onChoose, empty }: ChoicesProps) => (
  <QoxList
    data={choices}
    keyExtractor={({ value }) => value}
    keyboardShouldPersistTaps="handled"
    ListEmptyComponent={empty}
    contentContainerStyle={{ flexGrow: 1 }}
    renderItem={({ item: { value, label, note, emoji } }) => (
      <QoxListItem
        renderText={({ textStyle }) => (
          <Text style={textStyle}>
            {emoji && `${emoji}  `}
            <HighlightText variant="content" words={[text.trim()]}>
              {label}
            </HighlightText>
          </Text>
        )}
        value={note}
        onPress={() => onChoose(value)}
      />
    )}
  />
);
