import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

/** The text styles that the screens of the start share. */
export const texts = EStyleSheetWrapper.create({
  /** Asks the user for something that the app cannot do without. */
  request: { margin: 32, fontSize: 18, lineHeight: 26, textAlign: 'center', color: '$textPrimary' },
  failure: {
    marginTop: 16,
    marginBottom: 32,
    marginHorizontal: 32,
    fontSize: 18,
    textAlign: 'center',
    color: '$textPrimary',
  },
  explanation: {
    marginHorizontal: 32,
    marginBottom: 32,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$textPrimary',
  },
});
