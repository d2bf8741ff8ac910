/*
 * Shows how far the review of an application is and what the user has entered. Three records load
 * separately: the application decides whether there is anything to show, the settings choose the
 * fields after the first section, and the categories help to convert the stored values. The review
 * status picks an entry of STATES, which provides the banner and, after a rejection, a button that
 * replaces this screen with the form. Facts then prints each section as read-only rows.
 */
import { Fragment } from 'react';
import type { ImageRequireSource } from 'react-native';
import { PageContainer } from '@/app/shell/page-container';
import { RecordView } from '@/app/shell/record-view';
import { StartOver } from '@/app/shell/start-over';
import { OrderScroll } from '@/components/order/order-scroll';
import { FootBar } from '@/components/page/foot-bar';
import { Fact, Section } from '@/components/page/section';
import type { StateInfo } from '@/components/page/state';
import { StatusBanner } from '@/components/page/status-banner';
import { ImagePicker } from '@/components/upload/image-picker';
import { translate, useIntl } from '@/i18n/intl';
import { Button } from '@/kit/button/button';
import { NavigationService } from '@/platform/navigation';
import { getApiItemMerchantSettledConfigQuery } from '@/services/item';
import type { CodeTable } from '@/utils/constants/code-table';
import { SETTLE_APPLY_STATUS } from '@/utils/constants/merchant';
import { useRecord } from '@/utils/hooks/use-record';
import { createStyle } from '@/utils/theme';
import {
  configuredFields,
  getApplication,
  getCategoryList,
  type MerchantValues,
  toValues,
} from '../merchant-application';
import { MERCHANT_SECTIONS } from '../merchant-fields';
import { formatValue } from '../merchant-texts';

const { audit, auditFail, hasAudited } = SETTLE_APPLY_STATUS;

/**
 * Adds to the common state info what the banner of this screen needs. Its one possible action is
 * to apply again.
 */
interface AuditState extends StateInfo<'apply'> {
  /**
   * Takes the reason of a rejection. The other states ignore it.
   */
  tip: (rejectReason: string) => string;
  picture: ImageRequireSource;
}

/**
 * Keyed by review status. Names and tips are functions so that the text is translated when the
 * banner renders and not once when the module loads.
 */
const STATES: CodeTable<AuditState> = {
  [audit]: {
    name: () => translate('merchant.apply.info.audit', '审核中'),
    tone: 'waiting',
    picture: require('@/images/audit/waiting.png'),
    tip: () => translate('merchant.apply.info.auditTip', '您的申请正在审核中，请耐心等待'),
  },
  [hasAudited]: {
    name: () => translate('merchant.apply.info.hasAudited', '审核通过'),
    tone: 'done',
    picture: require('@/images/audit/passed.png'),
    tip: () => translate('merchant.apply.info.hasAuditedTip', '您已入驻，可进入商家后台运营您的店铺'),
  },
  [auditFail]: {
    name: () => translate('merchant.apply.info.auditFail', '审核未通过'),
    tone: 'undone',
    picture: require('@/images/audit/refused.png'),
    // The reason is inserted into the message as a parameter, so translations can place it where
    // their grammar needs it.
    tip: rejectReason =>
      translate(
        'merchant.apply.info.auditFailTip',
        '很抱歉，你的入驻申请未通过，审核不通过原因：{rejectReason}，您可以重新提交入驻申请',
        { rejectReason },
      ),
    actions: ['apply'],
  },
};

/** Shows the status and the content of the user's application to sell in the mall. */
export default function MerchantAudit() {
  const { formatMessage } = useIntl();
  // The review may end while the user is on another screen.
  const application = useRecord(getApplication, {}, { isOnShow: true });
  const config = useRecord(getApiItemMerchantSettledConfigQuery, {});
  // Not waited for: the page renders without the categories, and the values are computed again
  // when they arrive.
  const categories = useRecord(getCategoryList, {}, { hasToast: true });
  // Relies on the order of MERCHANT_SECTIONS. The first section doesn't depend on the settings and
  // is shown while they are still loading.
  const [basics, ...others] = MERCHANT_SECTIONS;
  return (
    <PageContainer
      title={formatMessage({ id: 'merchant.audit.applicationDetails', defaultMessage: '审核详情' })}
    >
      <RecordView
        record={application}
        empty={
          <StartOver
            to="MerchantApply"
            text={{ id: 'merchant.audit.none', defaultMessage: '您还没有提交过入驻申请' }}
            action={{ id: 'merchant.apply.applyMerchant', defaultMessage: '申请入驻' }}
          />
        }
      >
        {detail => {
          // The fallbacks let a detail without authentication render, with its content still
          // listed.
          const { auditStatus = '', rejectReason = '' } = detail.authentication ?? {};
          // Undefined for a status without an entry. The page then has neither banner nor button,
          // but still lists the content. Of the actions only their presence is tested, so a state
          // gets the button by having the property.
          const state = STATES[auditStatus];
          const values = toValues(detail, categories.answer);
          return (
            <>
              <OrderScroll record={application}>
                {state ? (
                  <StatusBanner
                    tone={state.tone}
                    title={state.name()}
                    text={state.tip(rejectReason)}
                    picture={state.picture}
                  />
                ) : null}
                {basics ? <Facts {...basics} values={values} /> : null}
                <RecordView record={config} inline>
                  {conditions => {
                    // Checks only whether a field is configured and ignores isHiddenIfOptional. If
                    // bizScope is configured as optional, the form leaves it out, but here it has
                    // a row, with a dash if it's empty.
                    const configured = configuredFields(conditions);
                    return others.map(({ title, fields }) => (
                      <Facts
                        key={title.id}
                        title={title}
                        fields={fields.filter(({ name }) => configured.has(name))}
                        values={values}
                      />
                    ));
                  }}
                </RecordView>
              </OrderScroll>
              {state?.actions ? (
                <FootBar>
                  <Button type="primary" onPress={() => NavigationService.replace('MerchantApply')}>
                    {formatMessage({ id: 'merchant.apply.info.submitAgain', defaultMessage: '重新提交' })}
                  </Button>
                </FootBar>
              ) : null}
            </>
          );
        }}
      </RecordView>
    </PageContainer>
  );
}

/**
 * Takes the title and fields straight from a section, so a whole section can be spread into it.
 */
interface FactsProps extends Pick<(typeof MERCHANT_SECTIONS)[number], 'title' | 'fields'> {
  values: Partial<MerchantValues>;
}

function Facts({ title, fields, values }: FactsProps) {
  const { formatMessage } = useIntl();
  // Happens when none of a section's fields are configured. Returning null avoids a heading with
  // nothing below it.
  if (!fields.length) return null;
  return (
    <Section title={formatMessage(title)}>
      {fields.map(({ name, label }) => {
        // Comparing the name narrows it, so the value is typed as a list of pictures. For other
        // fields pictures is undefined and the value is printed as text.
        const pictures = name === 'companyAttachment' ? values[name] : undefined;
        // The fragment carries the key because a field can render two siblings, the fact and the
        // picture below it. With pictures the fact shows only its label, and without them an empty
        // value becomes a dash. Only the first picture is shown, in line with the single one that
        // the form accepts.
        return (
          <Fragment key={name}>
            <Fact label={formatMessage(label)}>
              {pictures?.length ? null : formatValue(values, name) || '-'}
            </Fact>
            {pictures?.length ? (
              <ImagePicker
                files={pictures.slice(0, 1)}
                uploadable={false}
                disableRemove
                rowNum={4}
                style={styles.pictures}
                styles={{ image: styles.picture, frame: styles.frame }}
              />
            ) : null}
          </Fragment>
        );
      })}
    </Section>
  );
}

const styles = createStyle({
  pictures: { marginHorizontal: -4, padding: 0 },
  picture: { width: 72, height: 72 },
  frame: { alignItems: 'flex-start' },
});
