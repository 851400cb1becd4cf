import { BadgedImage, Text } from 'kestrova-native-ui';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import blurry from '@/assets/images/img-selfie-blurry.png';
import faceObscured from '@/assets/images/img-selfie-face-obscured.png';
import good from '@/assets/images/img-selfie-id.png';
import infoObscured from '@/assets/images/img-selfie-info-obscured.png';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { Screen } from '@/widgets/page/Screen';
import { Warnings } from '@/widgets/page/Warnings';

/** A selfie that will do, and three that won't. */
export function SelfieExampleScreen() {
  return (
    <Screen kind="form">
      <Image source={good} resizeMode="contain" style={styles.good} />
      <Warnings
        items={[
          { textKey: 'upload_note:document_list.info_clear' },
          { textKey: 'upload_note:document_list.size_limit' },
          { textKey: 'upload_note:document_list.rejected_images' },
        ]}
      />
      <View style={styles.refused}>
        <View style={styles.column}>
          <Refused image={blurry} caption="upload_note:document_list.blurry_image" />
          <Refused image={faceObscured} caption="upload_note:document_list.face_obscured" />
        </View>
        <Refused image={infoObscured} caption="upload_note:document_list.info_obscured" />
      </View>
    </Screen>
  );
}

function Refused({ image, caption }: { image: ImageSourcePropType; caption: TextKey }) {
  const t = useTranslate();
  return (
    <View style={styles.picture}>
      <BadgedImage
        imageSource={image}
        imageWidth={134}
        imageHeight={92}
        badgedIconName="cross-in-circle"
      />
      <Text size="small" centred>
        {t(caption)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  good: { alignSelf: 'center', width: 168, height: 244 },
  refused: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  column: { gap: 24 },
  picture: { gap: 4 },
});
