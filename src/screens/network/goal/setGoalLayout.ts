export const setGoalLayout = { contentHorizontalPadding: '6%' } as const;
