import { black, white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { TextButton, type TextButtonProps } from './TextButton';

interface Props extends TextButtonProps {
  /** 'positive' is the filled one. */
  type?: string;
  noNeedMarginBottom?: boolean;
}

/** The button of dialogs that are white in every theme. */
export function FwUpdateSelectButton({
  type,
  noNeedMarginBottom = false,
  bodyStyle,
  titleStyle,
  ...props
}: Props) {
  const [ground, letters] = type === 'positive' ? [black, white] : [white, black];
  return (
    <TextButton
      {...props}
      bodyStyle={[
        { backgroundColor: ground, borderColor: black },
        !noNeedMarginBottom && styles.gap,
        bodyStyle,
      ]}
      titleStyle={[{ color: letters }, titleStyle]}
    />
  );
}

const styles = EStyleSheetWrapper.create({ gap: { marginBottom: 10 } });
