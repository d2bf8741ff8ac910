/*
 * Defines the merchant application as data: which sections it has, which fields they contain, and
 * how each field is labelled, checked and typed in. The form and the audit screen both walk
 * through the same list, so a change here affects both, and its order is the order on screen. The
 * flags work together with the platform's settings, which can show a field or make it required.
 * The form also uses the list to find fields that it doesn't show, so that it can send their
 * stored values along.
 */
import type { FormRowFieldProps } from '@/components/form/form-row-field';
import type { Check } from '@/components/form/rules';
import type { MessageDescriptor } from '@/i18n/intl';
import type { MerchantValues } from './merchant-application';

/**
 * Describes one field. The name picks the input in the form, the label is used in both screens,
 * and missing, rule and input matter only while editing. Pickers and the upload use neither rule
 * nor input, so setting these on such a field has no effect.
 */
export interface MerchantField {
  /**
   * Must be unique across all sections, since it identifies the value in the form, the entry in
   * the platform's settings and the row on screen. Names that the form's row has no case for get a
   * plain text input, so a new field with another kind of value needs a case there as well.
   */
  name: keyof MerchantValues;
  label: MessageDescriptor;
  /** Error message if the field is required and empty. */
  missing: MessageDescriptor;
  /**
   * Checks the text itself, apart from whether it may be empty. Most rules limit the length. The
   * one for companyFunding is a pattern with up to 10 digits and up to 4 decimals, counted in
   * units of ten thousand yuan: 0.5 passes and means 5,000 yuan, and the smallest step, 0.0001, is
   * one yuan. 12.34567 fails for its fifth decimal, and a number with 11 digits before the point
   * fails too.
   */
  rule?: Check<string>;
  /**
   * Makes the field required whatever the settings say. It doesn't make the field visible, which
   * is up to the section and the settings. The fields that have it are all in the section that is
   * always shown, so no required field can be missing from the form.
   */
  isAlwaysRequired?: boolean;
  /**
   * Shows the field in the form only if the settings require it. If they list bizScope as
   * optional, the user doesn't see it, whereas companyWebsite would appear as an optional row. It
   * also wins over the section's isAlwaysShown. The audit screen doesn't look at it.
   */
  isHiddenIfOptional?: boolean;
  /**
   * Extra props for the text input, such as the keyboard type. They only help with typing: a
   * number pad doesn't replace a rule, because text can also be pasted.
   */
  input?: FormRowFieldProps['fieldProps'];
}

/**
 * Groups fields under one heading. The audit screen treats the first section differently and shows
 * all its fields without asking the settings, so the basic information has to stay at the front of
 * the list.
 */
interface MerchantSection {
  /**
   * Its id serves as the React key of the section, so two sections can't share a title.
   */
  title: MessageDescriptor;
  /** In other sections the platform's settings decide which fields are shown. */
  isAlwaysShown?: boolean;
  /**
   * Listed in display order. If none of them are shown, the heading is left out too.
   */
  fields: MerchantField[];
}

/**
 * Shared by the fields for the credit code and the taxpayer number. Capitals are only a request to
 * the keyboard, so lower-case letters can still end up in the value. The const assertion keeps
 * 'characters' a literal type, where a plain object would widen it to string and no longer fit the
 * prop.
 */
const CODE = { autoCapitalize: 'characters', autoCorrect: false } as const;

/** Sections and fields of the merchant application. */
export const MERCHANT_SECTIONS: readonly MerchantSection[] = [
  {
    title: { id: 'merchant.apply.info.basicInfo', defaultMessage: '基本信息' },
    isAlwaysShown: true,
    fields: [
      {
        name: 'name',
        label: { id: 'merchant.apply.info.companyName', defaultMessage: '企业名称' },
        missing: {
          id: 'merchant.apply.info.pleaseInputCompanyName',
          defaultMessage: '请输入企业全称，需与营业执照一致',
        },
        rule: {
          max: 50,
          message: {
            id: 'merchant.apply.info.companyNameMaxCharacters',
            defaultMessage: '企业名称最多不超过50字符',
          },
        },
        isAlwaysRequired: true,
      },
      {
        name: 'lego',
        label: { id: 'merchant.apply.info.companyCorporation', defaultMessage: '法定代表人' },
        missing: {
          id: 'merchant.apply.info.pleaseInputCompanyCorporation',
          defaultMessage: '请输入法定代表人，需与营业执照一致',
        },
        rule: {
          max: 50,
          message: {
            id: 'merchant.apply.info.companyCorporationMaxLength',
            defaultMessage: '法定代表人长度不得超过50个字符',
          },
        },
        isAlwaysRequired: true,
      },
      {
        name: 'legoMobile',
        label: { id: 'merchant.apply.info.companyPhone', defaultMessage: '联系方式' },
        missing: { id: 'merchant.apply.info.pleaseInputCompanyPhone', defaultMessage: '请输入联系方式' },
        rule: {
          max: 20,
          message: {
            id: 'merchant.apply.info.pleaseInputRightCompanyPhone',
            defaultMessage: '请输入正确的联系方式',
          },
        },
        isAlwaysRequired: true,
        input: { keyboardType: 'phone-pad' },
      },
      {
        name: 'socialCreditCode',
        label: { id: 'merchant.apply.info.socialCreditCode', defaultMessage: '统一社会信用代码' },
        missing: {
          id: 'merchant.apply.info.pleaseInputSocialCreditCode',
          defaultMessage: '请输入社会信用代码，需与营业执照一致',
        },
        rule: {
          max: 18,
          message: {
            id: 'merchant.apply.info.socialCreditCodeMaxLength',
            defaultMessage: '社会信用代码长度不超过18位',
          },
        },
        isAlwaysRequired: true,
        input: CODE,
      },
      {
        name: 'taxpayersType',
        label: { id: 'merchant.apply.info.taxpayersType', defaultMessage: '纳税人类别' },
        missing: { id: 'merchant.apply.info.pleaseSelectTaxpayersType', defaultMessage: '请选择纳税人类别' },
      },
      {
        name: 'categoryList',
        label: { id: 'merchant.apply.info.categoryList', defaultMessage: '经营类目' },
        missing: { id: 'merchant.apply.info.pleaseSelectCategoryList', defaultMessage: '请选择选择经营类目' },
        isAlwaysRequired: true,
      },
    ],
  },
  {
    title: { id: 'merchant.apply.info.managementInfo', defaultMessage: '经营信息' },
    fields: [
      {
        name: 'address',
        label: { id: 'merchant.apply.info.district', defaultMessage: '商家地址' },
        missing: { id: 'merchant.apply.info.pleaseSelectDistrict', defaultMessage: '请选择商家地址' },
      },
      {
        name: 'detailAddress',
        label: { id: 'merchant.apply.info.companyAddress', defaultMessage: '详细地址' },
        missing: { id: 'merchant.apply.info.pleaseInputCompanyAddress', defaultMessage: '请输入详细地址' },
        rule: {
          max: 100,
          message: {
            id: 'merchant.apply.info.companyAddressMAxLength',
            defaultMessage: '详细地址不超过100字符',
          },
        },
      },
      {
        name: 'companyFunding',
        label: { id: 'merchant.apply.info.companyFunding', defaultMessage: '注册资本' },
        missing: { id: 'merchant.apply.info.pleaseInputCompanyFunding', defaultMessage: '请输入注册资本' },
        rule: {
          pattern: /^\d{1,10}(\.\d{1,4})?$/,
          message: {
            id: 'merchant.apply.info.companyFundingMaxMoney',
            defaultMessage: '注册资本不可超过99万亿，如不足一万，可输入小数。',
          },
        },
        input: { keyboardType: 'decimal-pad' },
      },
      {
        name: 'foundDate',
        label: { id: 'merchant.apply.info.foundDate', defaultMessage: '注册时间' },
        missing: { id: 'merchant.apply.info.pleaseSelectFoundDate', defaultMessage: '请选择注册时间' },
      },
      {
        name: 'openDate',
        label: { id: 'merchant.apply.info.openDate', defaultMessage: '营业期限开始日期' },
        missing: { id: 'merchant.apply.info.pleaseSelectOpenDate', defaultMessage: '请选择营业期限开始日期' },
      },
      {
        name: 'closeDate',
        label: { id: 'merchant.apply.info.closeDate', defaultMessage: '营业期限结束日期' },
        missing: {
          id: 'merchant.apply.info.pleaseSelectCloseDate',
          defaultMessage: '请选择营业期限结束日期',
        },
      },
      {
        name: 'companyAttachment',
        label: { id: 'merchant.apply.info.companyAttachment', defaultMessage: '营业执照扫描件' },
        missing: {
          id: 'merchant.apply.info.pleaseUploadCompanyAttachment',
          defaultMessage: '请上传营业执照扫描件',
        },
      },
    ],
  },
  {
    title: { id: 'merchant.apply.info.invoiceInfo', defaultMessage: '开票信息' },
    fields: [
      {
        name: 'taxpayersNum',
        label: { id: 'merchant.apply.info.taxpayersNum', defaultMessage: '纳税人识别号' },
        missing: { id: 'merchant.apply.info.pleaseSelectTaxpayersNum', defaultMessage: '请输入纳税人识别号' },
        rule: {
          max: 18,
          message: {
            id: 'merchant.apply.info.taxpayersNumMaxLength',
            defaultMessage: '纳税人识别号不得超过18个字符',
          },
        },
        input: CODE,
      },
      {
        name: 'branchBankName',
        label: { id: 'merchant.apply.info.branchBankName', defaultMessage: '开户银行' },
        missing: { id: 'merchant.apply.info.pleaseInputBranchBankName', defaultMessage: '请输入开户银行' },
        rule: {
          max: 30,
          message: {
            id: 'merchant.apply.info.branchBankNameMaxLength',
            defaultMessage: '开户银行长度不超过30个字符',
          },
        },
      },
      {
        name: 'accountName',
        label: { id: 'merchant.apply.info.accountName', defaultMessage: '开户名称' },
        missing: { id: 'merchant.apply.info.pleaseInputAccountName', defaultMessage: '请输入开户名称' },
        rule: {
          max: 50,
          message: { id: 'merchant.apply.info.accountNameMaxLength', defaultMessage: '开户名称不得多于50字' },
        },
      },
      {
        name: 'bankAccount',
        label: { id: 'merchant.apply.info.bankAccount', defaultMessage: '银行账号' },
        missing: { id: 'merchant.apply.info.pleaseInputBankAccount', defaultMessage: '请输入银行账号' },
        rule: {
          max: 50,
          message: {
            id: 'merchant.apply.info.pleaseInputRightBankAccount',
            defaultMessage: '请输入正确的银行账号',
          },
        },
        input: { keyboardType: 'number-pad' },
      },
    ],
  },
  {
    title: { id: 'merchant.apply.info.otherInfo', defaultMessage: '拓展信息' },
    fields: [
      {
        name: 'companyWebsite',
        label: { id: 'merchant.apply.info.companyWebsite', defaultMessage: '官网' },
        missing: { id: 'merchant.apply.info.pleaseInputCompanyWebsite', defaultMessage: '请输入官网' },
        rule: {
          max: 200,
          message: {
            id: 'merchant.apply.info.companyWebsiteMaxLength',
            defaultMessage: '官网长度不超过200个字符串',
          },
        },
        input: { keyboardType: 'url', autoCapitalize: 'none' },
      },
      {
        name: 'bizScope',
        label: { id: 'merchant.apply.info.bizScope', defaultMessage: '经营范围' },
        missing: { id: 'merchant.apply.info.pleaseInputBizScope', defaultMessage: '请输入经营范围' },
        rule: {
          max: 200,
          message: { id: 'merchant.apply.info.bizScopeMaxLength', defaultMessage: '经营范围不超过200字符' },
        },
        isHiddenIfOptional: true,
      },
      {
        name: 'companyDsp',
        label: { id: 'merchant.apply.info.companyDscp', defaultMessage: '公司介绍' },
        missing: { id: 'merchant.apply.info.pleaseInputCompanyDscp', defaultMessage: '请输入公司介绍' },
        rule: {
          max: 200,
          message: {
            id: 'merchant.apply.info.companyDscpMaxLength',
            defaultMessage: '公司介绍不得超过200个字符',
          },
        },
        isHiddenIfOptional: true,
      },
    ],
  },
];
