/*
 * Shows at most one bar above the post. The post's own suspicious_text comes first; the general
 * warning about unverified authors needs both the post's flag and the fetched configuration, so it
 * stays away until that has arrived.
 */
import { useEffect, useState } from 'react'
import { getGossipConfig } from '@/page/content/gossip/api/getGossipConfig'
import { NoticeBar } from '@/page/post/blocks/text/NoticeBar'
import type { Gossip } from '@/page/record/gossip/Gossip'

const belowBar = { marginTop: 12 }

/** What readers should know of a post or its author first. */
export function GossipNotice({ post }: { post: Gossip }) {
  const [showCompanyJudgeRisk, setShowCompanyJudgeRisk] = useState(false)
  useEffect(() => {
    getGossipConfig().then(config => setShowCompanyJudgeRisk(Boolean(config.show_company_unjudge_risk)))
  }, [])
  const { suspicious_text, is_freeze, is_company_complaint, company_unjudge_risk } = post
  // A non-empty text ends the choice here, whatever company_unjudge_risk says.
  if (suspicious_text)
    return (
      <NoticeBar
        data={suspicious_text}
        type={is_freeze || is_company_complaint ? 'warning' : 'info'}
        style={belowBar}
      />
    )
  return company_unjudge_risk && showCompanyJudgeRisk ? (
    <NoticeBar data="该内容由「未经身份认证」的用户发布，请谨慎参考" style={belowBar} />
  ) : null
}
