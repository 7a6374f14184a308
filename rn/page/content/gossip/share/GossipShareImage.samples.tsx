/*
 * Shows the shared picture of a post, and the footer with its code, as samples to look at. One
 * builder makes the post, and the states vary it: the text once, the text eight times, a vote in
 * place of pictures, and a post marked as answered by a company. Each of these passes on the ref
 * that ByButton hands to its child. The footer stands alone and gets its code from the host.
 */
import { useEffect, useState } from 'react'
import { ByButton } from '@/components/sample/ByButton'
import { people } from '@/components/sample/people'
import type { Samples } from '@/components/sample/Samples'
import { askHost } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { GossipShareImage } from '@/page/content/gossip/share/GossipShareImage'
import { ShareQrFooter } from '@/page/content/gossip/share/ShareQrFooter'
import type { Gossip } from '@/page/record/gossip/Gossip'

const text = '绩效面谈，领导说“你这个季度很辛苦，大家都看在眼里”。\n\n我等了三秒。没有“所以”，只有“但是”。'
/**
 * The copies of the text follow each other without a break, so post(8) is one long text. States
 * that differ in other fields spread post(1) and override them.
 */
const post = (length: number): Gossip => ({
  id: 51303,
  author_info: { name: '冷萃不加冰', avatar: people.nobody.avatar },
  circle_info: { title: '产品经理圈' },
  text: text.repeat(length),
  pics: [{ url: '/api/pictures/gossip/51301/1.svg', w: 1200, h: 800 }],
  likes: 15_302,
  cmts: 1420,
})

/** The host draws the code. */
function CodeOfPost() {
  const [png, setPng] = useState<string>()
  useEffect(() => {
    askHost(KeltoNative.generateQrCode, 'https://web.kelto.example/n/content/gossip-detail/51303', '').then(setPng)
  }, [])
  // The host answers with bare base64, to which the prefix is added here. Until then png is
  // undefined and is passed on as such, so that the footer draws nothing.
  return <ShareQrFooter codeUrl={png && `data:image/png;base64,${png}`} />
}

export default [
  {
    name: 'GossipShareImage',
    inline: true,
    states: {
      岗谈: <ByButton>{(_visible, _hide, ref) => <GossipShareImage ref={ref} gossip={post(1)} />}</ByButton>,
      比屏幕长: <ByButton>{(_visible, _hide, ref) => <GossipShareImage ref={ref} gossip={post(8)} />}</ByButton>,
      带投票: (
        <ByButton>
          {(_visible, _hide, ref) => (
            <GossipShareImage ref={ref} gossip={{ ...post(1), pics: [], vote: { subject: '下一句会是什么？' } }} />
          )}
        </ByButton>
      ),
      已被实名声明: (
        <ByButton>
          {(_visible, _hide, ref) => <GossipShareImage ref={ref} gossip={{ ...post(1), is_company_clar: 1 }} />}
        </ByButton>
      ),
    },
  },
  { name: 'ShareQrFooter', states: { 二维码: <CodeOfPost /> } },
] satisfies Samples[]
