import { I18nService } from '#/i18n/I18nService';
import { FunctionUtils } from '#/utils/FunctionUtils';
import { ToastMessageView } from '../alerts/ToastMessageView';
import { Button } from '../atoms/Button';
import { Checkbox } from '../atoms/Checkbox';
import { Dropdown } from '../atoms/dropdown/Dropdown';
import { Icon } from '../atoms/Icon';
import { RadioButton } from '../atoms/RadioButton';
import { FormField } from '../forms/FormField';
import { AttributedLabel } from '../molecules/AttributedLabel';
import { IconButtonGroup } from '../molecules/IconButtonGroup';
import { LabelWithAlert } from '../molecules/LabelWithAlert';
import { ListItem } from '../molecules/ListItem';
import { LoyaltyLinkStatus } from '../molecules/LoyaltyLinkStatus';
import { ModalNavToolbar } from '../molecules/ModalNavToolbar';
import { NavToolbar } from '../molecules/NavToolbar';
import { TextButtonGroup } from '../molecules/TextButtonGroup';
import { FullWidth } from './FullWidth';
import { type StoryGroup, StoryHeading } from './StoryGroup';
import { samplePictures } from './samplePictures';

const english = {
  short: 'Recommendations',
  title: 'Wrinkle-resistant long-sleeved maternity nightdress with embroidery',
  sentence: 'Free delivery to your neighbourhood pick-up point for all orders above two hundred dirhams.',
  link: 'pick-up point',
};
const arabic = {
  short: 'الاستفسارات',
  title: 'فستان سهرة طويل بأكمام واسعة مطرّز يدويًا بخيوط ذهبية مقاوم للتجعد',
  sentence: 'توصيل مجاني إلى أقرب نقطة استلام في منطقتك لجميع الطلبات التي تزيد على مئتي درهم.',
  link: 'نقطة استلام',
};

/** Whether a component still looks well when a name is long and the letters are large. */
export const group: StoryGroup = {
  title: 'Long texts',
  component: ListItem,
  stories: {
    Headers: () => {
      const { title } = I18nService.isRTL ? arabic : english;
      return (
        <FullWidth>
          <StoryHeading text="NavToolbar, ModalNavToolbar" />
          <NavToolbar
            title={title}
            displayBackArrow
            onBackPress={FunctionUtils.noop}
            renderRight={<Icon name="share" onPress={FunctionUtils.noop} />}
          />
          <ModalNavToolbar title={title} />
        </FullWidth>
      );
    },
    Rows: () => {
      const { title, sentence, link, short } = I18nService.isRTL ? arabic : english;
      return (
        <FullWidth>
          <StoryHeading text="ListItem" />
          <ListItem
            title={{ text: title, subTitle: sentence }}
            isNewFlag
            leftContainer={{ type: 'image', source: samplePictures[0] }}
            rightContainer={{ text: '1,234' }}
          />
          <ListItem
            title={{ text: title, subTitle: sentence, shouldTruncateSubtitle: true }}
            leftContainer={{ type: 'icon', iconName: 'legacy-search' }}
            rightContainer={{ text: short, subTitle: short }}
          />
          <ToastMessageView message={{ type: 'success', message: title, description: sentence }} />
          <StoryHeading text="AttributedLabel, LoyaltyLinkStatus" />
          <AttributedLabel attributedString={sentence} activeString={link} />
          <LoyaltyLinkStatus state={1} initialStatusLabel={short} finalStatusLabel={title} />
        </FullWidth>
      );
    },
    Controls: () => {
      const { title, sentence } = I18nService.isRTL ? arabic : english;
      return (
        <>
          <StoryHeading text="Button" />
          <Button title={title} icon="legacy-basket" />
          <IconButtonGroup iconName="delivery" buttonTextTitle={sentence} />
          <TextButtonGroup textString={sentence} buttonTitle={title} viewClassName="checkout:ctaButton" />
          <StoryHeading text="Checkbox, RadioButton, Dropdown" />
          <Checkbox selected label={sentence} />
          <RadioButton selected title={title} subtitle={sentence} icon="delivery" />
          <Dropdown data={[{ value: 1, label: title }]} value={1} />
          <FormField label={title} isOptional showToolTip helpText={sentence} />
          <LabelWithAlert labelMessage={sentence} />
        </>
      );
    },
  },
};
