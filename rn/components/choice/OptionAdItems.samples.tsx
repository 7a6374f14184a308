/*
 * Shows five texts, enough for the wide first chip and two pairs.
 */
import { OptionAdItems } from '@/components/choice/OptionAdItems'
import { samplesOf } from '@/components/sample/Samples'

const handleAdTap = () => {}

export default samplesOf(OptionAdItems, {
  平常: { data: ['高薪', '双休', '远程办公', '大厂内推', '急招'], active: 1, handleAdTap },
})
