/** Texts for the samples of text components. */
export const sampleText = {
  style: { fontSize: 16, lineHeight: 24 },
  post: '工作第七年，从 Java 后端转到数据平台，面试了 12 家公司，拿到 4 个 offer。最大的感受是：简历上写的每一个数字都会被追问，QPS 3000 是怎么压出来的、P99 降了多少、为什么不用现成的方案。准备的时候别只背八股文，把自己做过的两三个项目讲清楚，比什么都管用。另外，谈薪资之前先把同级别的行情打听好，心里有数才不会慌。',
  list: '这周的安排：\n1. 周一改简历\n2. 周三约内推\n3. 周五两场面试\n4. 周末复盘',
}
