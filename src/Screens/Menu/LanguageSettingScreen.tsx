import { RadioButton, RadioButtonGroup } from '../../Components/RadioButton';
import { ScrollPage } from '../../Components/ScrollPage';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { setPresetTestId } from '../../Components/testId';
import { LanguageCode, messages } from '../../Localization/messages';
import { LanguageSettingFunc } from '../../Logics/LanguageSetting/LanguageSettingFunc';
import { useLanguageSetting } from '../accessors/useLanguageSetting';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const languageCodeList: readonly string[] = Object.values(LanguageCode);

const choose = (index: number) =>
  LanguageSettingFunc.setSetting(languageCodeList[index] ?? LanguageCode.Os);

/** For developers; users get the language of their phone. */
export function LanguageSettingScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const chosen = useLanguageSetting();
  return (
    <Page title={messages.languageSetting}>
      <ScrollPage>
        <RadioButtonGroup id={languageCodeList.indexOf(chosen)} onValueChange={choose}>
          {languageCodeList.map((code, index) => (
            <SettingOptionCell
              key={code}
              title={code}
              actionElement={<RadioButton id={index} testId={setPresetTestId(code)} />}
              hideBottomLine
            />
          ))}
        </RadioButtonGroup>
      </ScrollPage>
    </Page>
  );
}
