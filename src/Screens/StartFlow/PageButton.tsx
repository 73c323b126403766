import type { ComponentProps } from 'react';
import { SelectTextButton } from '../../Components/Buttons/SelectTextButton';

/** The one thing to do on a page, so it may be larger than the buttons of dialogs and cards. */
export const PageButton = ({
  type = 'positive',
  ...props
}: ComponentProps<typeof SelectTextButton>) => (
  <SelectTextButton type={type} height={40} {...props} />
);
