import { useState } from 'react'
import { FollowButtonView } from '@/components/button/FollowButtonView'
import { ConfirmDialog } from '@/components/overlay/ConfirmDialog'
import { useSending } from '@/core/form/useSending'
import { followCompany } from '@/page/network/followCompany'

interface Props {
  webcid: number | string
  /** Whether the member follows the company. Its store keeps this in step. */
  followed?: number
}

const source_type = 2

/** Follows the space of a company and tells what that brings; asks before it ends. */
export function SpaceFollowButton({ webcid, followed }: Props) {
  const [dialog, setDialog] = useState<'followed' | 'ending'>()
  const close = () => setDialog(undefined)
  const { send: unfollow } = useSending(() => followCompany({ webcid, status: 0, source_type }))

  const press = async (isFollowed: boolean) => {
    if (isFollowed) {
      setDialog('ending')
      return undefined
    }
    // The dialog says it, and a toast would lie on its title.
    const status = await followCompany({ webcid, status: 1, source_type }, '')
    setDialog('followed')
    return status
  }
  return (
    <>
      <FollowButtonView followed={followed} fetchFollow={press} />
      <ConfirmDialog
        visible={dialog === 'followed'}
        title="已关注企业空间"
        contentText="这家公司的新动态和新职位，会第一时间出现在你的关注里。"
        singleBtn
        onRequestClose={close}
      />
      <ConfirmDialog
        visible={dialog === 'ending'}
        title="不再关注这家公司？"
        contentText="取消后，你会错过它的新动态和新职位。"
        okText="不再关注"
        onOk={() => {
          close()
          unfollow()
        }}
        onRequestClose={close}
      />
    </>
  )
}
