import type { ComponentProps } from 'react';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { SelectTextButton } from './SelectTextButton';

/** The one thing to do on a page, so it may be larger than the buttons of dialogs and cards. */
export const PageButton = ({
  type = 'positive',
  bodyStyle,
  ...props
}: ComponentProps<typeof SelectTextButton>) => (
  <SelectTextButton type={type} height={40} bodyStyle={[styles.body, bodyStyle]} {...props} />
);

const styles = EStyleSheetWrapper.create({ body: { maxWidth: '90%', paddingHorizontal: 20 } });
