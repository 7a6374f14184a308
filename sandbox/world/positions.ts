/*
 * Lists the positions that people hire for, each made by the position helper, in which a state
 * left out means open. The array is given out in the order it is written, with no sorting, so a
 * new entry has to be put in its right place by hand. Each run of the factory makes new records
 * and salary tuples, so a change to one result does not reach another.
 */
import { worldPart } from './worldPart'

/** A position that somebody hires for. */
export interface Position {
  /**
   * notableJobs uses the same numbers as keys: 61014, 61012 and 61011 have extra card fields
   * there.
   */
  id: number
  /** Who put it up. */
  by: number
  title: string
  /**
   * Free text, as are the years: 不限 stands for no demand, and years may also hold 在校 or 应届 in
   * place of a range.
   */
  degree: string
  years: string
  /** In yuan a month, from and to, and how many months are paid a year. */
  salary: [from: number, to: number, months: number]
  /**
   * Entries of every state stand in the same list, so whoever wants open ones has to filter.
   */
  state: PositionState
}

/** 审核中、招聘中、未认证、已关闭、未通过 */
export type PositionState = 'reviewing' | 'open' | 'unverified' | 'closed' | 'rejected'

/**
 * The salary is one tuple: [25_000, 40_000, 14] means 350,000 to 560,000 yuan a year. Equal ends,
 * as in 61007, give a fixed sum. The state comes last so that open positions can leave it out.
 */
const position = (
  id: number,
  by: number,
  title: string,
  degree: string,
  years: string,
  salary: Position['salary'],
  state: PositionState = 'open',
): Position => ({ id, by, title, degree, years, salary, state })

/** The newest first. */
export const positions = worldPart((): Position[] => [
  position(61014, 1003, '后端工程师', '本科', '3-5年', [25_000, 40_000, 14]),
  position(61013, 1003, '数据平台工程师', '本科', '3-5年', [28_000, 45_000, 14], 'reviewing'),
  position(61012, 1003, '数据产品经理', '本科', '3-5年', [25_000, 38_000, 14]),
  position(61011, 1003, '前端工程师（报表方向）', '本科', '1-3年', [20_000, 32_000, 14]),
  position(61010, 1003, '解决方案架构师', '本科', '5-10年', [35_000, 55_000, 14]),
  position(61009, 1003, '测试工程师', '专科', '1-3年', [15_000, 22_000, 13], 'closed'),
  position(61008, 1003, '客户成功经理', '本科', '3-5年', [18_000, 28_000, 14]),
  position(61007, 1003, '月入十万不是梦', '不限', '不限', [100_000, 100_000, 12], 'rejected'),
  position(61006, 1003, '运维工程师（有值班）', '专科', '3-5年', [20_000, 30_000, 14]),
  position(61005, 1003, '技术文档工程师', '本科', '1-3年', [14_000, 20_000, 13], 'unverified'),
  position(61004, 1003, '售前顾问', '本科', '3-5年', [20_000, 35_000, 14]),
  position(61003, 1003, '行政前台', '专科', '不限', [8_000, 10_000, 13], 'closed'),
  position(61002, 1003, '招聘实习生', '本科', '在校', [4_000, 5_000, 12]),
  position(61001, 1003, '财务主管', '本科', '5-10年', [20_000, 28_000, 14]),

  position(61401, 1101, '视频剪辑产品经理', '本科', '3-5年', [25_000, 40_000, 15]),

  position(61103, 1012, '晚班伙伴（玉林店）', '不限', '不限', [4_500, 6_000, 12]),
  position(61102, 1012, '储备店长', '专科', '1-3年', [7_000, 9_000, 13]),
  position(61201, 1029, '关卡策划', '不限', '1-3年', [15_000, 25_000, 13]),
  position(61302, 1034, '数字验证工程师（校招）', '硕士', '应届', [22_000, 30_000, 15]),
  position(61301, 1034, '模拟版图工程师', '本科', '3-5年', [25_000, 40_000, 15], 'closed'),
])
