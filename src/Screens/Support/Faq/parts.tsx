import { View } from 'react-native';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { connectedModelName } from '../../../Logics/Analytics/logAnalyticsEvent';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** How the events of the FAQ name the connected device. */
export const reportedDevice = () => connectedModelName() ?? 'null';

export const searchCaption = (query: string) => `${messages.ME_048} : ${query}`;

/** Says under the header what the screen shows, in the place of the search bar. */
export const Band = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <Text style={styles.caption}>{text}</Text>
  </View>
);

export const NoMatch = ({ text, hints = [] }: { text: string; hints?: string[] }) => (
  <View style={styles.noMatch}>
    <Text style={styles.message}>{text}</Text>
    {hints.map((hint) => (
      <Text key={hint} style={styles.hint}>
        {hint}
      </Text>
    ))}
  </View>
);

const styles = EStyleSheetWrapper.create({
  band: {
    minHeight: 48,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    backgroundColor: '$backgroundTertiary',
  },
  caption: { fontSize: 14, color: '$textTertiary' },
  noMatch: { paddingHorizontal: 20, gap: 8 },
  message: {
    marginTop: 32,
    marginBottom: 20,
    fontSize: 15,
    textAlign: 'center',
    color: '$textPrimary',
  },
  hint: { fontSize: 14, lineHeight: 20, color: '$textTertiary' },
});
