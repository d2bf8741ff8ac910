import type { EditedArticle } from './edited-article';

/** Agreements that new merchants must accept. */
export const MERCHANT_RULES: EditedArticle[] = [
  {
    id: 6040,
    createdAt: Date.UTC(2026, 5, 1, 2),
    title: '商家入驻协议',
    content: `
      <p>审核通过后，您可以在 Korvana 商城开设店铺，并在商家后台管理商品、订单与售后。</p>
      <h3>一、资质</h3>
      <p>请提交真实、有效的营业执照。企业信息变更后 15 日内，请在商家后台更新。</p>
      <h3>二、结算</h3>
      <p>买家确认收货 7 天后，货款扣除服务费，转入您登记的银行账户。</p>
      <h3>三、售后</h3>
      <p>商品支持 7 天无理由退货。请在 48 小时内处理买家的售后申请。</p>
      <h3>四、退出</h3>
      <p>您可以随时申请关闭店铺。进行中的订单须先完成。</p>`,
    english: {
      title: 'Merchant agreement',
      content: `
        <p>Once you are approved, you can open a shop in the Korvana mall and run it from the merchant portal.</p>
        <h3>1. Your company</h3>
        <p>Please send us your valid business licence. If your company’s details change, update them in the portal within 15 days.</p>
        <h3>2. Your money</h3>
        <p>We pay each sale, less our fee, to your bank account 7 days after the buyer has received it.</p>
        <h3>3. Returns</h3>
        <p>Buyers can return items within 7 days. Please answer their requests within 48 hours.</p>
        <h3>4. Leaving</h3>
        <p>You can close your shop at any time. Finish the open orders first.</p>`,
    },
  },
  {
    id: 6041,
    createdAt: Date.UTC(2026, 5, 1, 3),
    title: '商品发布规则',
    content: `
      <ul>
        <li>标题、图片与规格须与实物一致。</li>
        <li>食品须注明生产日期、保质期与许可证编号。</li>
        <li>不得发布假冒商品，以及法律或民航规定禁止销售、运输的物品。</li>
      </ul>
      <p>违规商品将被下架，情节严重的，店铺将被关闭。</p>`,
    english: {
      title: 'Rules for items',
      content: `
        <ul>
          <li>Titles, pictures and sizes have to match what buyers get.</li>
          <li>Food has to show its production date, shelf life and licence number.</li>
          <li>No counterfeits, and nothing that can’t legally be sold or carried by air.</li>
        </ul>
        <p>We remove items that break these rules. In serious cases we close the shop.</p>`,
    },
  },
];
