/**
 * Builds a row of drop-downs that start inactive, each titled after its name. Here a label is its
 * own value, so '北京' is both shown and chosen, while positions are numbered from 1 instead.
 */
const same = (...values: string[]) => values.map(value => ({ label: value, value }))

const dropDown = <Value>(name: string, value: string, list: { label: string; value: Value }[]) => ({
  name,
  active: false,
  defaultName: name,
  value,
  list,
  title: `选择${name}`,
})

/** A row of four drop-downs, as it begins. */
export const DEFAULT_OPTIONS = [
  dropDown(
    '职位',
    '',
    ['推荐', '设计', '研发', '职能'].map((label, index) => ({ label, value: index + 1 })),
  ),
  dropDown('城市', '全部', same('北京', '上海', '杭州', '深圳')),
  dropDown('经验', '全部', same('全部', '1年以内', '1~3年', '3~5年', '5~10年', '10年以上')),
  dropDown('薪资', '全部', same('全部', '3k以下', '3k~7k', '7k~15k', '10k~20k', '15k~30k', '30k~50k', '50k以上')),
]
