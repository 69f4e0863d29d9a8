import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { Text } from '@/components/primitives/Text';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface HomeArticleHeaderProps {
  image: ImageSourcePropType;
  text: string;
  title: string;
  color: string;
}

/** The head of a plain article: a picture and the line that leads into the text, on a pale colour. */
export function HomeArticleHeader({ image, text, title, color }: HomeArticleHeaderProps) {
  return (
    <PageHeader isGoBack hasDrawer={false} navigationTitle={title} style={{ backgroundColor: color }}>
      <View style={styles.row}>
        <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>{text}</Text>
      </View>
    </PageHeader>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.regular, paddingTop: size.fixed.small },
  picture: { width: 85, height: 124 },
  text: { ...typo.title2, flex: 1, fontSize: 22, lineHeight: 28 },
});
