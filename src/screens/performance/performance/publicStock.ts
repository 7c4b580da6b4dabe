import type { StockInfo } from '@/core/requests/performance'

type StockRow = [title: string, field: Exclude<keyof StockInfo, 'smPerformance'>]

/** The rows of friends' holdings in public funds, by product. */
export const publicStock: { title: string; rows: StockRow[] }[] = [
  {
    title: '非货基组合存量',
    rows: [
      ['-Corvane平衡', 'cvPhZhStockAmount'],
      ['-Corvane全股', 'cvQgZhStockAmount'],
      ['-Corvane港股', 'cvGgZhStockAmount'],
      ['-Corvane稳健', 'cvWjZhStockAmount'],
      ['-Corvane进取', 'cvJqZhStockAmount'],
      ['-Ostrel稳步', 'ozwbStockAmount'],
      ['-Ostrel权益', 'ozqyStockAmount'],
      ['-Ostrel指数', 'ozzsStockAmount'],
      ['-DunmoreAmbry', 'dkYfZhStockAmount'],
      ['-DunmoreSorrel', 'dkAxZhStockAmount'],
      ['-DunmoreTrevin', 'dkjyStockAmount'],
      ['-Hearthly60后', 'hqwSixStockAmount'],
      ['-Hearthly70后', 'hqwSevenStockAmount'],
      ['-Hearthly80后', 'hqwEightStockAmount'],
      ['-Hearthly90后', 'hqwNineStockAmount'],
      ['-Pellow全球配置', 'pqqqStockAmount'],
      ['-QuinseyTamsin', 'qzStockAmount'],
    ],
  },
  {
    title: '其他存量',
    rows: [
      ['-货基存量', 'hjStockAmount'],
      ['-非货基存量', 'fhjStockAmount'],
    ],
  },
]
