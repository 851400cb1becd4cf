/** The partner bank, at which all USD accounts are. */
export const USD_BANK = '803';

const PLACES =
  '敦化 忠孝 仁愛 信義 和平 中山 松江 南港 內湖 士林 北投 板橋 新莊 三重 永和 桃園 中壢 新竹 竹北 苗栗 台中 豐原 彰化 嘉義 台南 高雄 屏東 宜蘭 花蓮';

const branch = (place: string, index: number) => ({
  code: String(101 + index).padStart(4, '0'),
  name: `${place}分行`,
});

const places = PLACES.split(' ');

export const BANKS = [
  { code: '009', name: '山嵐商業銀行', branches: places.slice(3, 12).map(branch) },
  { code: '052', name: '海灣商業銀行', branches: places.slice(15).map(branch) },
  {
    code: USD_BANK,
    name: '聯邦商業銀行',
    branches: [{ code: '0054', name: '南京東路分行' }, ...places.map(branch)],
  },
  { code: '952', name: '翠谷地區農會', branches: [{ code: '0001', name: '信用部' }] },
  {
    code: '997',
    name: '晨星商業銀行',
    branches: [{ code: '0123', name: '信義分行' }, ...places.slice(5, 9).map(branch)],
  },
];
