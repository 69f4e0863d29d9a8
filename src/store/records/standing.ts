export interface PendingAction {
  completed?: boolean | null;
}
export interface ResolutionActionItem {
  name?: string;
  type: 'warning' | 'danger';
}
