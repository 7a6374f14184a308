/*
 * Exports samples of the description modal and the description panel, each shown through a
 * ByButton that supplies its visibility and the function to hide it.
 */
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { DescribeExpPanel } from '@/page/profile/edit/description/DescribeExpPanel'
import { ExpDescriptionModal } from '@/page/profile/edit/description/ExpDescriptionModal'

const description = '负责剪辑工具的产品规划，半年内把导出失败率降到千分之三。'

/**
 * hide is passed for saving as well as for closing, so a saved text is not handled here.
 */
const samples: Samples[] = [
  {
    name: 'ExpDescriptionModal',
    states: {
      平常: (
        <ByButton>
          {(visible, hide) =>
            visible && (
              <ExpDescriptionModal
                aiOptimizeEnabled
                description={description}
                onClose={hide}
                onDescriptionPageSave={hide}
              />
            )
          }
        </ByButton>
      ),
    },
  },
  {
    name: 'DescribeExpPanel',
    states: {
      平常: <ByButton>{(visible, hide) => visible && <DescribeExpPanel onClose={hide} onSave={hide} />}</ByButton>,
    },
  },
]

export default samples
