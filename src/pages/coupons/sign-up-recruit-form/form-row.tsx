/*
 * Turns one field definition from the back end into a form control, chosen by its `textType`. The
 * label, the error message and the rules are worked out once and handed to whichever control is
 * drawn. Each case translates between the value kept in the form and what its control needs:
 * single values for texts, single choices, dates and ratings, arrays for multiple choices,
 * pictures and videos. The form keeps the values; the row has no state of its own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { rowStyles } from '@/components/form/row-styles';
import { notBlank } from '@/components/form/rules';
import type { Form } from '@/components/form/use-form';
import { ImagePicker } from '@/components/upload/image-picker';
import { useIntl } from '@/i18n/intl';
import { Checkbox } from '@/kit/checkbox/checkbox';
import { DatePicker } from '@/kit/date-picker/date-picker';
import { FieldLabel } from '@/kit/form-builder/field-label';
import { InputItem } from '@/kit/input-item/input-item';
import { Radio } from '@/kit/radio/radio';
import { chinaDate, midnightOf, storedDay } from '@/platform/china-time';
import type { SignUpField } from '@/services/types/sign-up';
import { createStyle } from '@/utils/theme';
import { Rate } from '../recruit/rate';
import { parseData, type SignUpValues, toPattern } from './answers';
import { type StoredVideo, VideoUpload } from './video-upload';

/** In megabytes. */
const MAX_PICTURE_SIZE = 6;
const MAX_PICTURES = 6;

interface FormRowProps {
  form: Form<SignUpValues>;
  field: SignUpField;
  /** Called when an upload starts or ends. */
  onUploading: (running: boolean) => void;
}

/** Shows a field that the back end has defined. */
export function FormRow({ form, field, onUploading }: FormRowProps) {
  const { formatMessage } = useIntl();
  const { formId, name, questionDes = '', ifMust, textType = 'INPUT', placeholder, tips, regular } = field;
  // `||` rather than `??`, so an empty name gives way to the question as well.
  const label = name || questionDes;
  // One message serves both rules: a value that breaks the pattern shows the same text as a
  // missing one.
  const message =
    tips || formatMessage({ id: 'coupons.recruit.missing', defaultMessage: '{label}不能为空' }, { label });
  const pattern = toPattern(regular);
  // `flat` removes the empty arrays of rules that don't apply: an optional field with a pattern
  // ends up with that single rule, an optional one without a pattern with none.
  const row = {
    name: formId,
    required: ifMust ? message : undefined,
    rules: [ifMust ? notBlank(message) : [], pattern ? { pattern, message } : []].flat(),
  };
  // For controls that go below their label instead of beside it. The cases that use it pass no
  // `label` to `form.Control`, since it is drawn here.
  const below = (control: ReactNode) => (
    <View style={[rowStyles.row, styles.tall]}>
      <FieldLabel required={ifMust} style={rowStyles.label}>
        {label}
      </FieldLabel>
      {control}
    </View>
  );

  // The cases have to match `KINDS` in answers.ts. A kind listed only there would reach the
  // request without being shown, and one handled only here would be filtered out before.
  switch (textType) {
    case 'INPUT':
    case 'ADDRESS':
      return (
        <form.Text {...row} label={label} placeholder={placeholder} fieldProps={{ alignment: 'right' }} />
      );
    case 'TEXTAREA':
      return (
        <form.Control {...row}>
          {({ value, onChange }) =>
            below(
              <InputItem
                inline={false}
                rows={4}
                value={String(value ?? '')}
                onChange={onChange}
                placeholder={placeholder}
                aria-label={label}
                style={styles.area}
              />,
            )
          }
        </form.Control>
      );
    case 'SINGLE_SELECT':
      return (
        <form.Control {...row} label={label}>
          {({ value, onChange }) => (
            <View role="radiogroup" style={styles.choices}>
              {parseData(field).map(choice => (
                <Radio
                  key={choice.value}
                  position="left"
                  checked={choice.value === value}
                  onChange={() => onChange(choice.value)}
                >
                  {choice.label}
                </Radio>
              ))}
            </View>
          )}
        </form.Control>
      );
    case 'MULTI_SELECT':
      return (
        <form.Control {...row} label={label}>
          {({ value, onChange }) => {
            const chosen = listOf<string>(value);
            return (
              <View style={styles.choices}>
                {parseData(field).map(choice => (
                  <Checkbox
                    key={choice.value}
                    checked={chosen.includes(choice.value)}
                    onChange={isChosen => {
                      // Taken out first and then appended, so a choice can't be listed twice. With
                      // A and B chosen, ticking C gives A, B, C, and then unticking A leaves B, C.
                      const others = chosen.filter(each => each !== choice.value);
                      onChange(isChosen ? [...others, choice.value] : others);
                    }}
                  >
                    {choice.label}
                  </Checkbox>
                ))}
              </View>
            );
          }}
        </form.Control>
      );
    // The form keeps an ISO timestamp in UTC, whose date part can differ from the chosen day.
    // `storedDay` turns it back into the text to show, so don't cut the day from the string.
    case 'DATEPICKER':
      return (
        <form.Choice
          {...row}
          label={label}
          placeholder={{ id: 'trade.asApply.placeholder', defaultMessage: '请选择' }}
          show={day => storedDay(String(day))}
        >
          {(line, { onChange }) => (
            <DatePicker
              mode="date"
              title={label}
              value={chinaDate()}
              onConfirm={day => onChange(new Date(midnightOf(day)).toISOString())}
            >
              {line}
            </DatePicker>
          )}
        </form.Choice>
      );
    // A default comes as a string: '4' is shown as 4, and an empty or unreadable one as 0.
    case 'RATE':
      return (
        <form.Control {...row} label={label}>
          {({ value, onChange }) => <Rate value={Number(value) || 0} onChange={onChange} />}
        </form.Control>
      );
    // The form keeps bare addresses while the picker works with objects, so they're wrapped on the
    // way in and unwrapped on the way out.
    case 'IMAGE_UPLOADER':
      return (
        <form.Control {...row}>
          {({ value, onChange }) =>
            below(
              <ImagePicker
                files={listOf<string>(value).map(url => ({ url }))}
                onChange={files => onChange(files.map(({ url }) => url))}
                onUploading={onUploading}
                maxLength={MAX_PICTURES}
                limit={MAX_PICTURE_SIZE}
                multiple
                style={styles.pictures}
              />,
            )
          }
        </form.Control>
      );
    // The single video is kept in an array, as in `initialValueOf`, and removing it leaves an
    // empty one.
    case 'VIDEO_UPLOADER':
      return (
        <form.Control {...row}>
          {({ value, onChange }) =>
            below(
              <VideoUpload
                video={listOf<StoredVideo>(value)[0]}
                onChange={video => onChange(video ? [video] : [])}
                onUploading={onUploading}
              />,
            )
          }
        </form.Control>
      );
    default:
      return null;
  }
}

/** Empty fields without input contain a string. */
const listOf = <Value,>(value: unknown) => (Array.isArray(value) ? (value as Value[]) : []);

const styles = createStyle({
  tall: { gap: 4, paddingVertical: 12 },
  area: { paddingHorizontal: 0, paddingVertical: 0 },
  choices: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 10 },
  pictures: { marginHorizontal: -8, paddingHorizontal: 0 },
});
