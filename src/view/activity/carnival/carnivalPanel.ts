// oxlint-disable-next-line typescript/no-explicit-any -- the form that TypeScript asks of a mixed-in base
type PanelClass = abstract new (...args: any[]) => View;

/** A page within the carnival's screen, which follows the carnival by itself. */
export function carnivalPanel<B extends PanelClass>(Base: B) {
  abstract class CarnivalPanel extends Base {
    abstract showCarnival(data: Shown<'carnival'>): void;

    override onAwake(): void {
      (this as View).watch('activityEntity', prop_ActivityEntity);
      (this as View).watch('pointEntity', prop_PointEntity);
    }

    set cp_activityInfo(data: ShowData) {
      if (typeOf(data) === type.carnival) this.showCarnival(data as Shown<'carnival'>);
    }
  }
  return CarnivalPanel;
}
