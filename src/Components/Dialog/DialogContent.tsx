/** What dialogs are made of. Black on the white card, in every theme. */
import { type ReactElement, useContext, useEffect, useRef } from 'react';
import {
  type HostInstance,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { isImageSourcePropType } from '../../Utils/Converters';
import { LongText } from '../LongText';
import { Text } from '../Text';
import { useAppSize } from '../useAppSize';
import { DialogNews, DialogTitleId } from './DialogView';

export const DialogContent = ({ children, ...props }: Omit<ViewProps, 'style'>) => (
  <View {...props} style={styles.column}>
    {children}
  </View>
);

/** For a text that tells what the dialog is about. */
function useNews(text: string | undefined) {
  const tell = useContext(DialogNews);
  const ref = useRef<HostInstance>(null);
  useEffect(() => {
    if (text && ref.current) tell(ref.current);
  }, [tell, text]);
  // Android's reader only goes to what is accessible by itself.
  return { ref, accessible: true };
}

interface TitleProps {
  title: string;
  textStyle?: StyleProp<TextStyle>;
  testId?: string;
}

export const DialogTitle = ({ title, textStyle, testId = '' }: TitleProps) => (
  <View style={styles.block} testID={testId}>
    <Text
      {...useNews(title)}
      id={useContext(DialogTitleId)}
      role="heading"
      style={[styles.text, styles.title, textStyle]}
    >
      {title}
    </Text>
  </View>
);

interface MessageProps {
  message?: string | undefined;
  textStyle?: StyleProp<TextStyle>;
  marginBottom?: number;
  /** For a dialog without a title. */
  namesDialog?: boolean;
}

export function DialogMessage({ message, textStyle, marginBottom, namesDialog }: MessageProps) {
  const titleId = useContext(DialogTitleId);
  const news = useNews(message);
  if (!message) return null;
  return (
    <View style={[styles.block, !!marginBottom && { marginBottom }]}>
      <Text {...news} id={namesDialog ? titleId : undefined} style={[styles.text, textStyle]}>
        {message}
      </Text>
    </View>
  );
}

interface ImageContentProps {
  title?: string;
  /** A picture, or a ready drawing. */
  source: ImageSourcePropType | ReactElement;
  imageStyle?: StyleProp<ImageStyle>;
}

export const DialogImageContent = ({ title, source, imageStyle }: ImageContentProps) => (
  <View style={styles.block}>
    <DialogMessage message={title} marginBottom={10} />
    {isImageSourcePropType(source) ? (
      <Image source={source} resizeMode="contain" style={imageStyle} />
    ) : (
      source
    )}
  </View>
);

interface ScrollTextProps {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
}

export function DialogScrollTextContent({ text, textStyle, scrollViewStyle }: ScrollTextProps) {
  const { height } = useAppSize();
  return (
    <ScrollView
      nestedScrollEnabled
      showsVerticalScrollIndicator
      persistentScrollbar
      style={[styles.scrollText, { height: height / 2 }, scrollViewStyle]}
    >
      <View style={styles.block}>
        <LongText text={text} style={[styles.text, textStyle]} />
      </View>
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  column: { width: '100%', alignItems: 'center' },
  block: { width: '100%', alignItems: 'center', marginBottom: 20 },
  text: { width: '100%', fontSize: 15, lineHeight: 21, textAlign: 'left', color: black },
  title: { fontWeight: 'bold' },
  scrollText: { flexGrow: 0, width: '100%', marginBottom: 30 },
});
