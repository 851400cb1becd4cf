import { useNavigation, type StaticScreenProps } from '@react-navigation/native';
import {
  HeaderButtons,
  ResponsiveHeader,
  ResponsiveScrollView,
  Text,
  TitledTabBar,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { changeLanguage, useLanguage, useTranslate } from '@/services/i18n';
import { Specimen } from './parts/Specimen';
import { SECTIONS, type SectionName } from './specimens';

const NAMES = Object.keys(SECTIONS) as SectionName[];

/** Shows what the screens are made of, a section at a time or, for the section "all", everything. */
export function GalleryScreen({ route }: StaticScreenProps<{ section?: string } | undefined>) {
  const navigation = useNavigation();
  const { styles: shared } = useTheme();
  const { section = NAMES[0] } = route.params ?? {};
  return (
    <View style={shared.container}>
      <ResponsiveHeader title="Gallery" headerRight={() => <LanguageButton />} />
      <TitledTabBar
        items={[...NAMES, 'all'].map((name) => ({ label: name, value: name }))}
        value={section}
        onSelect={(name) => navigation.setParams({ section: name })}
        tabWidth={70}
      />
      <ResponsiveScrollView key={section} contentContainerStyle={styles.page}>
        {NAMES.filter((name) => name === section || section === 'all').map((name) => (
          <Section key={name} name={name} />
        ))}
      </ResponsiveScrollView>
    </View>
  );
}

function LanguageButton() {
  const isEnglish = useLanguage() === 'en';
  return (
    <HeaderButtons>
      <HeaderButtons.Item
        title={isEnglish ? '中文' : 'English'}
        onPress={() => void changeLanguage(isEnglish ? 'zh-TW' : 'en')}
      />
    </HeaderButtons>
  );
}

function Section({ name }: { name: SectionName }) {
  const t = useTranslate();
  return (
    <View style={styles.section}>
      <Text size="title" style={styles.title}>
        {name}
      </Text>
      {Object.entries(SECTIONS[name]).map(([caption, draw]) => (
        <Specimen key={caption} caption={caption}>
          {draw(t)}
        </Specimen>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { padding: 12 },
  section: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  title: { width: '100%', marginTop: 12 },
});
