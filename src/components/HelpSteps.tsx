import './helpSteps.css';

interface HelpStepsProps {
  /** Counted from 1. */
  CurrentStep?: number;
  StepsName?: readonly string[];
}

/** Shows which of a few steps the shopper has reached. */
export function HelpSteps({ CurrentStep = 0, StepsName = [] }: HelpStepsProps) {
  return (
    <div class="help-steps">
      {StepsName.length > 1 && (
        <>
          <span class="horizontalline1" />
          <span class="horizontalline2" />
        </>
      )}
      <ol>
        {StepsName.map((name, at) => {
          const isCurrent = at + 1 === CurrentStep;
          return (
            <li key={name} aria-current={isCurrent ? 'step' : undefined}>
              <span class="position-circle">
                <span class="circle">{isCurrent ? <span class="active">{at + 1}</span> : at + 1}</span>
                {name}
              </span>
            </li>
          );
        })}
      </ol>
    </div>
  );
}
