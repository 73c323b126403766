import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** The text styles that the pages share. */
export const texts = EStyleSheetWrapper.create({
  title: {
    marginHorizontal: 24,
    marginTop: 24,
    marginBottom: 20,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
    color: '$textPrimary',
  },
  /** Of a page that says little: in the middle of the room above the button. */
  middle: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: 24 },
  middleBody: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: '$textPrimary' },
  body: { fontSize: 14, lineHeight: 21, color: '$textPrimary' },
  /** The small print that nobody reads on without air between its lines. */
  legal: { fontSize: 13, lineHeight: 20, color: '$textPrimary' },
});
