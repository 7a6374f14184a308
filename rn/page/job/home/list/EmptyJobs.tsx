/*
 * Fills the place of the jobs when none are left, and offers one way on depending on the cause.
 * With active filters it lists them as chips, each of which hands its own filter back to the
 * caller for removal. Without filters it names the expected places and offers a button to the
 * preference. It holds no state: the caller changes the filters and passes the new ones in.
 */
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { municipalities } from '@/components/picker/cityTables'
import { TagChip } from '@/components/tag/TagChip'
import { Removable } from '@/components/touch/Removable'
import type { ExpectedPlace } from '@/page/job/HuntingPreference'
import type { ActiveFilter } from '@/page/job/home/filter/collectActiveFilters'
import { whole } from '@/page/job/home/filter/places'
import { NoMoreJobs } from '@/page/job/home/list/NoMoreJobs'

interface Props {
  /** Where the member looks for work. */
  places?: readonly ExpectedPlace[]
  /** What narrows the list. */
  options: readonly ActiveFilter[]
  clearOption: (filter: ActiveFilter) => void
  /** To the preference. */
  onBtnClick: () => void
}

const { Chips, Way } = makeParts(() => ({
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 20 }),
  Way: view({ width: 160, marginTop: 20 }),
}))

const expected = ({ province = '', city = '' }: ExpectedPlace) => {
  // A missing city, or one equal to `whole`, leaves just the province. Otherwise 上海 with 浦东
  // becomes "上海-浦东" if `municipalities` lists 上海, and a province outside that table is dropped in
  // favour of the city alone.
  if (!city || city === whole) return province
  return municipalities.includes(province) ? `${province}-${city}` : city
}

/** Nothing is left: the filters can be taken away one by one, or the preference widened. */
export function EmptyJobs({ places = [], options, clearOption, onBtnClick }: Props) {
  const isNarrowed = options.length > 0
  const title = isNarrowed
    ? '符合的职位较少，修改筛选条件试试'
    : `期望工作地点"${places.map(expected).join(',')}"职位不足或暂无职位`
  return (
    <NoMoreJobs text={title} emptyStyle={nearTop}>
      {isNarrowed ? (
        <Chips>
          <Removable items={options}>
            {options.map(option => (
              <TagChip key={`${option.type} ${option.name}`} onDelete={() => clearOption(option)}>
                {option.name}
              </TagChip>
            ))}
          </Removable>
        </Chips>
      ) : (
        <Way>
          <Button type="button_l_block_blue_round" onClick={onBtnClick}>
            修改求职偏好
          </Button>
        </Way>
      )}
    </NoMoreJobs>
  )
}

const nearTop = { paddingTop: 48, paddingBottom: 32 }
