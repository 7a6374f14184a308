/*
 * Samples of the employer row and of the rules box. The rows cover a newcomer, a gain with a long
 * name, a loss with the score "0", which is left out, and index 299, where a change hides the
 * newcomer sign.
 */
import { samplesOf } from '@/components/sample/Samples'
import { EmployerIndexRankItem } from '@/page/content/hot/companies/EmployerIndexRankItem'
import { EmployerIndexRules } from '@/page/content/hot/companies/EmployerIndexRules'

const logo = '/api/pictures/company/301.svg'
const long = '名字长得一行放不下的一家股份有限公司华东区运营中心'

export default [
  samplesOf(EmployerIndexRankItem, {
    第一名: { index: 0, data: { c_name: '鹿栈数据', logo, score: '98.6', is_new: true } },
    第二名: { index: 1, data: { c_name: long, logo, score: '97.25', rank_change: 12 } },
    第三名: { index: 2, data: { c_name: '没有分数', logo, score: '0', rank_change: -2 } },
    其余名次: { index: 299, data: { c_name: long, score: '1', rank_change: -128, is_new: true } },
  }),
  samplesOf(EmployerIndexRules, { 说明: {} }),
]
