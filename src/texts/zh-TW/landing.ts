import { CUSTODY_WEB, HELP_CENTRE, STORE_PAGES } from '@/services/settings';
import type { Texts } from '../texts';
import type { landing as en } from '../en/landing';

export const landing: Texts<typeof en> = {
  title: 'Kestrova 台灣數位資產交易平台 - 比特幣，以太幣，萊特幣',
  signUp: '註冊',
  logIn: '登入',
  signUpCompany: '申請公司戶',
  priceNote: 'ⓘ 顯示價格為買賣均價',
  hero: {
    title: '數位資產，簡單入手',
    subtitle: '用新台幣買賣、保管加密貨幣，一個帳戶就能搞定',
  },
  announcement: {
    caption: '最新消息',
    title: '美元出入金交易功能新上線！',
    link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/usd-deposit-withdrawal`,
  },
  features: {
    feature1: {
      title: '小額入門',
      desc: '新台幣百元，就能擁有數位資產',
    },
    feature2: {
      title: '付款方便',
      desc: '網銀匯款、ATM轉帳與萊爾富現金繳費都可以',
    },
    feature3: {
      title: '安全可靠',
      desc1: '採用集團旗下託管公司 Tolven 的技術',
      desc2: '專利 Tolven WS 門檻式簽章與多重監控，確保用戶資產安全',
      more: '了解更多',
      tolven_ws_link: `${CUSTODY_WEB}/zh-TW`,
    },
    download: {
      title1: '下載 Kestrova App',
      title2: '隨時隨地，輕鬆交易',
      playstore: STORE_PAGES.android,
      appstore: STORE_PAGES.ios,
    },
  },
  faq: {
    title: '第一次使用 Kestrova？',
    step1: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/sign-up`,
      num: '步驟一',
      title: '註冊帳戶',
    },
    step2: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/identity-verification`,
      num: '步驟二',
      title: '完成身分驗證',
    },
    step3: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/bank-account`,
      num: '步驟三',
      title: '綁定銀行帳戶',
    },
    step4: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/buy`,
      num: '步驟四',
      title: '買入加密貨幣',
    },
    step5: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/deposit-withdraw`,
      num: '步驟五',
      title: '接收與發送加密貨幣',
    },
    step6: {
      link: `${HELP_CENTRE}/zh-TW/support/solutions/articles/sell`,
      num: '步驟六',
      title: '賣出加密貨幣',
    },
  },
  steps: {
    title: '三步驟完成註冊',
    step1: '以信箱註冊帳戶',
    step2: '驗證手機號碼',
    step3: '上傳身分證件',
  },
};
