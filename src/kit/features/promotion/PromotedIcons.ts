/** What a promotion is marked with. */
export const PromotedIcons = { ArrowIcon: 'arrow' } as const;
