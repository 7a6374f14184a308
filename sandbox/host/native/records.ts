/** The named configuration that the host keeps; its payload stands under `data`. */
export const configRecords: Record<string, { data: object }> = {
  content: {
    data: { expand_list_cache: 1800, foreground_refresh_interval: 1800, publish: { gossip: { cmty_identity: 1 } } },
  },
  gossip_config: {
    data: {
      invalid_status: 0,
      show_company_unjudge_risk: 1,
      circles_pub_usernames: [
        { username_type: 1, name: '社区昵称' },
        { username_type: 6, name: '实名' },
      ],
      normal_topic_pub_usernames: [
        { username_type: 6, name: '实名' },
        { username_type: 1, name: '社区昵称' },
      ],
    },
  },
}

/** Experiment values that differ from the fallback that a page names. */
export const experiments: Record<string, unknown> = {
  network_tab_tinder_banner_style_ab_1: 'b',
  contact_card_nomember: '1',
  search_talent_sales_member_ab: '1',
}
