/*
 * A sample of the gift panel, shown by a button. All three callbacks merely hide it, so no page is
 * opened.
 */
import { ByButton } from '@/components/sample/ByButton'
import type { Samples } from '@/components/sample/Samples'
import { NewcomerGift } from '@/page/profile/chain/job/NewcomerGift'

const samples: Samples[] = [
  {
    name: 'NewcomerGift',
    states: {
      平常: (
        <ByButton>
          {(visible, hide) => <NewcomerGift visible={visible} onClaim={hide} onHome={hide} onClose={hide} />}
        </ByButton>
      ),
    },
  },
]
export default samples
